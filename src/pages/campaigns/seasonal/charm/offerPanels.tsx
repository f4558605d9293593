/*
 * Draws the three offer panels of the charm page: what the ranking pays, what is on sale and what
 * points can buy. Each one lists its group's missions, with prices, notes and goods taken from the
 * mission's settings. Whether something can be bought or exchanged is decided by the rules in
 * charm, and the panels turn the answer into enabled or disabled buttons. Exchanging and claiming
 * are handed back to the page, while going to goods or to the collection is done right here.
 */
import { View } from 'react-native';

import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Text } from '@/components/Text';
import { entryOf, picturesOf, settingsOf, type Group } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { missionsOf } from '../../kit/groupView';
import { Grid } from '../../kit/looks/Grid';
import { Panel } from '../../kit/looks/Panel';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { PrizeBlock } from '../../kit/missions/PrizeBlock';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';
import { OfferTile } from '../parts/OfferTile';

import { exchangeButton, isOnSale, type Charm } from './charm';
import { GroupPanel } from './GroupPanel';

/** What each bracket of the ranking wins. */
export const RewardsPanel = ({ group }: { group: Group }) => (
  <Panel title="榜单奖励">
    <View style={texts.row}>
      <Accent style={[texts.plain, texts.fill]}>排名</Accent>
      <Accent style={texts.plain}>奖品</Accent>
    </View>
    {missionsOf(group).map(({ missionId, missionName, missionPrizes }) => (
      <View key={missionId} style={texts.row} accessible>
        <Text style={[texts.plain, texts.fill]}>{missionName}</Text>
        <Text style={texts.plain}>{missionPrizes?.[0]?.prizeName}</Text>
        <SquarePicture picture={missionPrizes?.[0]?.imgUrl} size={s(36)} />
      </View>
    ))}
  </Panel>
);

/**
 * Openness is worked out for each item while drawing. Where the group carries nowTime, that is the
 * time of the load, so an item opens or closes only after a reload.
 */
export const SalePanel = ({ sale }: Pick<Charm, 'sale'>) => (
  <GroupPanel title="限时秒杀" group={sale}>
    {missionsOf(sale).map((item) => (
      <SaleItem key={item.missionId} item={item} isOpen={isOnSale(sale, item)} />
    ))}
  </GroupPanel>
);

/**
 * Nothing is reported for a sale item: the button leads to the goods page, where the purchase goes
 * on.
 */
function SaleItem({ item, isOpen }: { item: Mission; isOpen: boolean }) {
  const { goodsId, note } = settingsOf<{ goodsId: Numeric; note: string }>(item);
  const buy = () => {
    // The loose check stops null and undefined but lets an id of 0 through. Without an id the tap
    // does nothing.
    if (goodsId != null) routerHelper.navigate({ name: 'PointGoods', params: { goodsId } });
  };
  // All items carry the same short label, so the spoken name adds the item's own to tell them
  // apart.
  const name = `去购买${item.missionName ?? ''}`;
  return (
    <PrizeBlock
      picture={picturesOf(item)[0]}
      name={item.missionName}
      badge={{ label: '去购买', name, disabled: !isOpen, onPress: buy }}
    >
      {!!note && <Text style={[texts.note, { alignSelf: 'stretch' }]}>{note}</Text>}
    </PrizeBlock>
  );
}

/**
 * The page supplies both callbacks, and each gets the rider's entry for the item, not the mission.
 */
interface ExchangeProps extends Pick<Charm, 'exchange' | 'points'> {
  onExchange: (entry: UserMissionStatus) => Promise<void>;
  onTake: (entry: UserMissionStatus) => Promise<void>;
}

export const ExchangePanel = (props: ExchangeProps) => (
  <GroupPanel title="积分兑换" group={props.exchange.group}>
    <Grid perRow={2}>
      {missionsOf(props.exchange.group).map((item) => (
        <ExchangeItem key={item.missionId} item={item} {...props} />
      ))}
    </Grid>
  </GroupPanel>
);

/**
 * The rest parameter gathers what is left of the props, so on holds onExchange and onTake beside
 * the group's own panel data taken out before it.
 */
function ExchangeItem({ item, exchange, points, ...on }: ExchangeProps & { item: Mission }) {
  const { points: price, desc } = settingsOf<{ points: Numeric | null; desc: string }>(item);
  // The entry is needed twice: as a condition for drawing the button and as the argument of the
  // tap.
  const entry = entryOf(exchange.status, item.missionId);
  const button = exchangeButton(item, exchange, points);
  // The keys must match the values of does in ExchangeButton, as the tap looks its handler up by
  // them. Viewing ignores the entry it is given.
  const taps = {
    exchange: on.onExchange,
    take: on.onTake,
    view: () => routerHelper.navigate('CollectionHallPage'),
  };
  // No button appears without both an entry and a button rule. One without does is still drawn but
  // disabled: at 49 points, an item of 50 shows 兑换 greyed out of use.
  return (
    <OfferTile picture={picturesOf(item)[0]} name={item.missionName}>
      <View style={[texts.middleRow, { flexWrap: 'wrap', gap: s(4) }]}>
        <Accent style={texts.plain}>{`${price ?? ''}积分`}</Accent>
        <Text style={texts.struck}>{desc}</Text>
      </View>
      {entry && button && (
        <CampaignPill
          label={button.label}
          name={`${button.label}${item.missionName ?? ''}`}
          disabled={!button.does}
          onPress={() => button.does && taps[button.does](entry)}
        />
      )}
    </OfferTile>
  );
}
