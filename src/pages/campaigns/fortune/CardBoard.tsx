/*
 * Draws the board where fortune cards are collected and put to use. A tile for each kind of card
 * comes first, then two steps: making or viewing the poster, and exchanging a set for chances to
 * draw. What is shown is worked out from `state` by the functions of `fortuneView` on every
 * render, so the board keeps no state of its own. Actions on the campaign go up through the
 * callbacks, while the detail pages and the lottery are opened from here.
 */
import { StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { JustDone } from '@/missions/JustDone';
import { openLottery } from '@/missions/prizeAddress';
import { s } from '@/utils/scaleSize';

import { Accent } from '../kit/looks/Accent';
import { Grid } from '../kit/looks/Grid';
import { Inset, Panel, Part, type PartOf } from '../kit/looks/Panel';
import { CampaignPill } from '../kit/looks/CampaignPill';
import { CampaignLink } from '../kit/looks/CampaignLink';
import { texts } from '../kit/looks/texts';

import { cardKinds, type CardKind } from './cardKinds';
import {
  checkAllFuCardsCollected,
  checkFuCard,
  getLotteryButtonStatus,
  getPosterButtonStatus,
  type FortuneState,
} from './fortuneView';
import { FuCard } from './FuCard';
import { theme } from './theme';

/**
 * `part` takes one piece of the loaded data and gives what `Part` needs around it. The grid of
 * cards and the number of chances each depend on a piece of their own.
 */
interface Props {
  part: PartOf;
  state: FortuneState;
  justDone: JustDone;
  onCard: (kind: CardKind) => void;
  onSynthesize: (missionId: Numeric) => Promise<void>;
  onPoster: () => void;
  onExchange: () => void | Promise<void>;
}

const CARD_WIDTH = s(92);

function CardTile({ kind, state, onCard }: Pick<Props, 'state' | 'onCard'> & { kind: CardKind }) {
  // Nothing is found for a kind that the rider lacks. Its tile is then a plain view that can't be
  // tapped. A held kind is a button, with the number of cards both in its label and on the badge.
  const held = checkFuCard(state, kind.code);
  if (!held) {
    return (
      <View style={styles.tile}>
        <FuCard kind={kind} width={CARD_WIDTH} isLit={false} alt={`${kind.name}，未点亮`} />
      </View>
    );
  }
  return (
    <Button
      label={`${kind.name}，${held.balance}张`}
      onPress={() => onCard(kind)}
      style={styles.tile}
    >
      <FuCard kind={kind} width={CARD_WIDTH} />
      <Text style={styles.balance}>{held.balance}</Text>
    </Button>
  );
}

/** The five cards, and what a whole set is good for. */
export function CardBoard({ part, state, justDone, onCard, ...taps }: Props) {
  const { onSynthesize, onPoster, onExchange } = taps;
  // With `view` the rider can look at the poster, with `synthesize` make it, for which the status
  // brings the mission's id. Without a status neither button is drawn.
  const poster = getPosterButtonStatus(state, justDone);
  // Drawing and exchanging are judged apart: `enabled` opens the draw, while the exchange needs
  // the whole set, so one button can be open when the other is not.
  const { chances, enabled, prize, query } = getLotteryButtonStatus(state);
  return (
    <Panel title="集福抽奖">
      <Part of={part(state.fuCardList)}>
        <Grid perRow={3}>
          {cardKinds.map((kind) => (
            <CardTile key={kind.code} {...{ kind, state, onCard }} />
          ))}
        </Grid>
      </Part>
      <CampaignLink
        label={'"福"字获取明细'}
        onPress={() => routerHelper.navigate('ErliuFuCardDetailsPage')}
      />
      <Inset>
        <Accent>第一步 点亮五福</Accent>
        <Text style={[texts.plain, texts.centred]}>
          {'收获至少1个"福"即为点亮\n全部点亮可合成"澈门福"主题海报'}
        </Text>
        {poster?.type === 'view' && (
          <CampaignPill label="查看海报" size="large" onPress={onPoster} />
        )}
        {poster?.type === 'synthesize' && (
          <CampaignPill
            label="立即合成"
            size="large"
            disabled={poster.disabled}
            onPress={() => onSynthesize(poster.missionId)}
          />
        )}
      </Inset>
      <Inset>
        <Accent>第二步 兑换抽奖</Accent>
        <Part of={part(state.fuCardStatusData)}>
          <Text style={texts.plain}>
            {chances > 0 ? `您当前有${chances}次抽奖机会` : '您当前暂无抽奖机会'}
          </Text>
        </Part>
        <View style={texts.row}>
          <View style={texts.fill}>
            <CampaignPill
              label="兑换抽奖机会"
              size="usual"
              disabled={!checkAllFuCardsCollected(state)}
              onPress={onExchange}
            />
            <CampaignLink
              label="兑换明细"
              onPress={() => routerHelper.navigate('ErliuExchangeDetailsPage')}
            />
          </View>
          <View style={texts.fill}>
            <CampaignPill
              label="去抽奖"
              size="usual"
              disabled={!enabled}
              onPress={() => openLottery(prize, query)}
            />
            <CampaignLink
              label="奖励明细"
              onPress={() => routerHelper.navigate('ErliuRewardDetailsPage')}
            />
          </View>
        </View>
      </Inset>
    </Panel>
  );
}

/**
 * `alignSelf` shrinks the tile to its card; otherwise the badge would hang on the corner of the
 * grid's cell. A single digit sits in a circle: the line height of 20 and two borders of 1 make
 * 22, which is also the least width and twice the radius, before scaling.
 */
const styles = StyleSheet.create({
  tile: { alignSelf: 'center', marginTop: s(4) },
  balance: {
    position: 'absolute',
    top: -s(6),
    right: -s(6),
    minWidth: s(22),
    paddingHorizontal: s(4),
    borderWidth: s(1),
    borderColor: colors.surface,
    borderRadius: s(11),
    overflow: 'hidden',
    fontSize: s(12),
    lineHeight: s(20),
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: theme.accent,
  },
});
