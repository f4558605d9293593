/*
 * Draws the campaign's skin section from one GoddessState: the claim button, the grid of skins
 * with its apply button, and the ride task that makes the skins permanent. SkinCard reads the
 * claim and ride states through skinTasksOf and hands the rest down to SkinChoice and its tiles.
 * None of these components keeps state: a tap on an owned tile goes out through onPick and comes
 * back as state.isSelectedSkinNow, while claiming, applying and riding go through actions.
 */
import { StyleSheet, View } from 'react-native';

import { sameCode } from '@/api/numeric';
import type { Skin, UserSkin } from '@/api/skin';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { badgeOf, skinInUse } from '@/codes/skins/holding';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { toastUtil } from '@/components/overlay/toast';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { Accent } from '../kit/looks/Accent';
import { Grid } from '../kit/looks/Grid';
import { Inset, Panel, Part, type PartOf } from '../kit/looks/Panel';
import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill } from '../kit/looks/CampaignPill';
import { ThemedBar } from '../kit/looks/ThemedBar';
import { CampaignLink } from '../kit/looks/CampaignLink';
import { texts } from '../kit/looks/texts';

import type { GoddessActions } from './GoddessActions';
import { ClaimState, skinTasksOf, type GoddessState } from './goddessView';
import { theme } from './theme';

interface Props {
  state: GoddessState;
  actions: GoddessActions;
  /**
   * Called only with a skin that the rider owns; a tap on another one shows a toast instead.
   */
  onPick: (skin: Skin) => void;
}

/**
 * Chooses one of three looks from the claim's code: above 0 a plain "claimed" pill without a
 * handler, a listed code (-2, -1 or 0) a button, and anything else nothing at all.
 */
function ClaimControl({ state, onClaim }: { state: number; onClaim: () => Promise<void> }) {
  if (state > ClaimState.open) return <CampaignPill label="已领取" tone="outline" size="large" />;
  // skinTasksOf gives NaN when the status is unknown. NaN fails the comparison above and is not
  // among the listed values, so no button appears; a stray -3 ends here too.
  if (!Object.values<number>(ClaimState).includes(state)) return null;
  // A grey one can be tapped, and tells why it is grey.
  const tone = state === ClaimState.open ? 'filled' : 'grey';
  return <CampaignPill label="立即领取" tone={tone} size="large" onPress={onClaim} />;
}

interface TileProps extends Pick<Props, 'onPick'> {
  skin: Skin;
  /**
   * The rider's own record of this skin. Without it the tile shows another picture and a grey
   * badge, and cannot be picked.
   */
  owned?: UserSkin;
  isPicked: boolean;
}

/**
 * The preview link stands outside the radio button, so a skin can be previewed whether or not it
 * is owned, and without picking it.
 */
function SkinTile({ skin, owned, isPicked, onPick }: TileProps) {
  const name = skin.skinName ?? '';
  // For an owned skin the badge may be empty. The label filters out empty pieces, so a screen
  // reader gets no dangling comma, and the Tag is left out.
  const badge = owned ? badgeOf(owned) : '未获取';
  const preview = () =>
    routerHelper.navigate({ name: 'PreviewSkinPage', params: { skinItem: skin } });
  return (
    <View>
      <CampaignLink label="预览" name={`预览${name}`} onPress={preview} />
      <Button
        role="radio"
        label={[name, badge].filter(Boolean).join('，')}
        checked={isPicked}
        onPress={() => (owned ? onPick(skin) : toastUtil.message('皮肤未获取'))}
        style={[styles.tile, isPicked && styles.picked]}
      >
        <SquarePicture picture={owned ? skin.thumbnail : skin.skinUrlTen} size={s(86)} />
        <Text style={[texts.note, texts.centred, styles.name]}>{name}</Text>
        <View style={styles.badge}>
          {!!badge && <Tag text={badge} colour={owned ? theme.accent : colors.secondaryText} />}
        </View>
        {isPicked && <Mark source={imgs.doubleBus.sel_icon} width={s(20)} style={styles.tick} />}
      </Button>
    </View>
  );
}

/**
 * Joins two lists by skinType: all skins on offer, and those the rider holds. Codes are compared
 * with sameCode rather than ===, because the two sides may write the same code differently, as a
 * number or a text.
 */
function SkinChoice({ state, actions, onPick }: Props) {
  const { skinListForGirlData: skins = [], skinForGirlStatusData: owned = [] } = state;
  // Undefined until something is picked; then no skin name is shown under the grid.
  const picked = state.isSelectedSkinNow?.skinType;
  // True when the pick is already being worn. The apply button is then disabled, since applying
  // would change nothing, and picking another tile enables it again.
  const isInUse = sameCode(picked ?? '', skinInUse(owned)?.skinType ?? '');
  return (
    <Inset>
      <Accent>选择主题皮肤</Accent>
      <View style={styles.skins} role="radiogroup" aria-label="主题皮肤">
        <Grid perRow={3}>
          {skins.map((skin) => (
            <SkinTile
              key={skin.skinType}
              {...{ skin, onPick }}
              owned={owned.find(({ skinType }) => sameCode(skinType, skin.skinType))}
              isPicked={sameCode(picked, skin.skinType)}
            />
          ))}
        </Grid>
      </View>
      <View style={texts.row}>
        <View style={texts.fill} accessible>
          <Text style={texts.note}>当前皮肤</Text>
          <Text style={texts.strong}>
            {skins.find(({ skinType }) => sameCode(skinType, picked))?.skinName}
          </Text>
        </View>
        <CampaignPill
          label={isInUse ? '已应用当前皮肤' : '应用所选皮肤'}
          disabled={isInUse}
          onPress={actions.handleSwitchSkin}
        />
      </View>
    </Inset>
  );
}

/** The free skins: claim them, wear one, and ride to keep them. */
export function SkinCard({ part, ...props }: Props & { part: PartOf }) {
  // The three sections depend on different data: the claim on skinStatusData, the choice on both
  // skin lists together, and the progress row on skinStatusData again. One can therefore be shown
  // while another is still without data.
  const { state, actions } = props;
  // num and total are texts, so a customData of "1/2" is printed as "1/2" and turned into 1 and 2
  // for the bar. An unreadable num counts as 0 there. rideState is NaN when unknown, which is
  // neither 0 nor above 0, so neither of the two pills at the bottom appears.
  const { claimState, rideState, num, total } = skinTasksOf(state);
  return (
    <Panel title="主题皮肤">
      <Inset>
        <Accent>免费领取2款主题皮肤7天</Accent>
        <Text style={[texts.note, texts.centred]}>体验全新视觉风格，让你的界面更加个性化</Text>
        <Part of={part(state.skinStatusData)}>
          <ClaimControl state={claimState} onClaim={actions.claim} />
        </Part>
      </Inset>
      <Part of={part(state.skinListForGirlData && state.skinForGirlStatusData)}>
        <SkinChoice {...props} />
      </Part>
      <Inset>
        <Accent>任务解锁永久权限</Accent>
        <View style={texts.row}>
          <SquarePicture picture={imgs.erliuGoddessDay.qcc_icon} size={s(48)} />
          <View style={texts.fill}>
            <Text style={texts.strong}>完成扫码乘车任务</Text>
            <Text style={texts.note}>{'完成2次扫码乘车任务\n即可将皮肤升级为永久期限'}</Text>
          </View>
        </View>
        {state.skinStatusData && (
          <View style={texts.row}>
            <ThemedBar done={Number(num) || 0} total={Number(total)} />
            <Text style={texts.plain}>{`${num}/${total}`}</Text>
          </View>
        )}
        {rideState === 0 && <CampaignPill label="去乘车" size="large" onPress={actions.ride} />}
        {rideState > 0 && <CampaignPill label="皮肤已解锁永久权限" tone="outline" size="large" />}
      </Inset>
    </Panel>
  );
}

/**
 * Each tile carries a transparent border of the same width as the picked one. Picking changes only
 * the colour, so the grid does not shift.
 */
const styles = StyleSheet.create({
  skins: { alignSelf: 'stretch', marginTop: -s(10) },
  tile: {
    alignSelf: 'center',
    borderWidth: s(2),
    borderColor: 'transparent',
    borderRadius: s(12),
    overflow: 'hidden',
  },
  picked: { borderColor: theme.accent },
  name: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingVertical: s(2),
    color: colors.surface,
    backgroundColor: colors.deepDim,
  },
  badge: { position: 'absolute', top: s(3), right: s(3) },
  tick: { position: 'absolute', right: 0, bottom: 0 },
});
