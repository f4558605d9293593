/*
 * Draws the lottery panel and the medal panel of the green campaign. Both follow one pattern: the
 * mission's notice on top, and at the foot one of three buttons, picked from a record by `stepOf`.
 * The load state goes to `Panel`, while the contents are read from the section, which may still be
 * empty. The medal panel also reads the stored user, to show how the medal would look in the
 * profile, and a bar for the rides made so far.
 */
import { StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { useExtra } from '@/components/loaded/useExtra';
import type { Loadable } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { openLottery } from '@/missions/prizeAddress';
import { s } from '@/utils/scaleSize';

import { Panel } from '../kit/looks/Panel';
import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill, type CampaignPillProps } from '../kit/looks/CampaignPill';
import { ThemedBar } from '../kit/looks/ThemedBar';
import { texts } from '../kit/looks/texts';
import { Tiles } from '../kit/looks/Tiles';

import {
  medalProgress,
  noticeOf,
  prizeOf,
  profileLines,
  stepOf,
  type MissionSection,
} from './greenView';
import { theme } from './theme';

interface Props {
  of: Loadable<unknown>;
  section: MissionSection;
  showModal: () => void;
}

interface MedalProps extends Props {
  /** Though the section may not know it yet. */
  isTaken: boolean;
}

/**
 * Keyed by the results of `stepOf`, so a step added there without a button here fails the type
 * check.
 */
type Buttons = Record<ReturnType<typeof stepOf>, CampaignPillProps>;

const MINE_TAB = 3;

/**
 * Both panels can show the label "去乘车" at the same time. The name adds the reward, which tells the
 * two buttons apart.
 */
const ride = (reward: string): CampaignPillProps => ({
  label: '去乘车',
  name: `去乘车，${reward}`,
  onPress: () => routerHelper.navigate('RideCodePage'),
});

const Notice = ({ section }: { section: MissionSection }) => (
  <View style={texts.row}>
    <SquarePicture picture={imgs.greePage.horn_icon} size={s(18)} />
    <Text style={[texts.plain, texts.fill]}>{noticeOf(section)}</Text>
  </View>
);

export function WorldActivityComponent({ of, section, showModal }: Props) {
  // The prize and the group code both come from the rider's entry. The button that calls this
  // appears in the 'take' step alone, which a section without an entry does not reach.
  const draw = () =>
    openLottery(prizeOf(section), { missionGroupCode: section.entry?.missionGroupCode });
  // Here 'take' leads straight to the lottery and 'view' opens the dialog. The medal panel does
  // the opposite: 'take' opens its dialog and 'view' leaves for the profile.
  const buttons: Buttons = {
    ride: ride('赢抽奖机会'),
    take: { label: '去抽奖', onPress: draw },
    view: { label: '去查看', name: '去查看奖品', onPress: showModal },
  };
  return (
    <Panel title="乘车抽好礼" of={of}>
      <Notice section={section} />
      <Tiles>
        <SquarePicture picture={imgs.greePage.jiangpin_icon} size={s(96)} />
      </Tiles>
      <CampaignPill size="large" {...buttons[stepOf(section)]} />
    </Panel>
  );
}

/**
 * Declared outside the component so that `useExtra` gets the same function at every render.
 */
const loadUser = () => store.get('userInfo');

/**
 * Resets to the main page with its tab chosen, as the medal is to be seen in the rider's profile
 * and not in this campaign.
 */
const showProfile = () => routerHelper.reset({ name: 'MainTabPage', params: { index: MINE_TAB } });

export function GreenMedalComponent({ of, section, isTaken, showModal }: MedalProps) {
  // Until the user is read, and for a rider who has not logged in, this is null and the profile
  // shows the invitation to log in.
  const [user] = useExtra(loadUser, null);
  const [name, state] = profileLines(user);
  // What remains after `text` is `done` and `total`, and both are spread onto the bar. A field
  // added to `medalProgress` would reach the bar as well. `total` is 0 when the mission names
  // none.
  const { text, ...progress } = medalProgress(section);
  const { medal_small, medal_big, ara_icon } = imgs.greePage;
  // `isTaken` goes before the section's step: a medal just taken shows 'view' even while the entry
  // still says 'take', so it is not offered twice.
  const buttons: Buttons = {
    ride: ride('赢电子勋章'),
    take: { label: '领取电子勋章', onPress: showModal },
    view: { label: '去查看', name: '去查看勋章', onPress: showProfile },
  };
  return (
    <Panel title="绿色出行勋章" of={of}>
      <Notice section={section} />
      <View style={texts.row}>
        <View style={styles.sample}>
          <SquarePicture picture={medal_small} size={s(56)} />
          <Text style={texts.note}>勋章示意图</Text>
        </View>
        <View style={[styles.sample, texts.fill]}>
          <View style={styles.profile}>
            <SquarePicture picture={ara_icon} size={s(24)} />
            <View style={texts.fill}>
              <Text style={styles.name}>{name}</Text>
              <Text style={texts.note}>{state}</Text>
            </View>
            <SquarePicture picture={medal_big} size={s(22)} />
          </View>
          <Text style={texts.note}>整体示意图</Text>
        </View>
      </View>
      <View style={texts.row}>
        <ThemedBar {...progress} track={colors.line} />
      </View>
      <Text style={[texts.plain, texts.centred]}>{text}</Text>
      <CampaignPill size="large" {...buttons[isTaken ? 'view' : stepOf(section)]} />
    </Panel>
  );
}

/**
 * A sample stretches to the height of the row and the profile grows inside it, which keeps the
 * captions of both samples at the foot.
 */
const styles = StyleSheet.create({
  sample: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: s(6),
    padding: s(10),
    borderRadius: s(12),
    backgroundColor: theme.pale,
  },
  name: { fontSize: s(12), fontWeight: '500' },
  profile: { ...texts.row, flexGrow: 1, gap: s(6) },
});
