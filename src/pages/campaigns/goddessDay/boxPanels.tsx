/*
 * Draws the blind box panels: the box on sale with its stock and the rider's rights, the boxes
 * already bought, and the table of odds. The first two derive what they show from GoddessState,
 * through rightsOf and getOrderGoodsInfo, and keep nothing themselves. Buying and opening a box go
 * to actions, while looking at one that is no longer closed goes to the caller through onView.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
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
import { Table } from '../kit/looks/Table';
import { texts } from '../kit/looks/texts';

import type { GoddessActions } from './GoddessActions';
import { getOrderGoodsInfo, rightsOf, type BoxFace, type GoddessState } from './goddessView';
import { theme } from './theme';

interface Props {
  /**
   * Called with the data that a section depends on; its result goes to that section's `of`.
   */
  part: PartOf;
  state: GoddessState;
  actions: GoddessActions;
}

/**
 * The keys are the very texts that slotText in goddessView returns. Rewording one there needs the
 * same change here, or the slot loses its tone.
 */
const SLOT_TONES = { 已获取: 'filled', 已使用: 'outline', 未获取: 'grey' } as const;

/**
 * Text for display only, with the cells in the order of the head in OddsPanel. The three chances
 * add up to 100%, which an edit should preserve.
 */
const ODDS = [
  ['乘车券*3', '90%', '乘车3次3日有效'],
  ['乘车券*7', '9%', '乘车7次7天有效'],
  ['乘车券*30', '1%', '乘车30次30天有效'],
];

/**
 * The bar's done value is what is left, not what is sold: 30 left of 100 gives 30 and 100. A
 * missing num leaves the figure blank in the text but counts as 0 in the bar.
 */
const ErliuGoddessStockBar = ({ num, total }: { num?: number; total?: number | null }) => (
  <>
    <View style={texts.row} accessible>
      <Text style={[texts.strong, texts.fill]}>剩余盲盒数量</Text>
      <Accent>{`${num ?? ''}份 `}</Accent>
    </View>
    <View style={texts.row}>
      <ThemedBar done={Number(num) || 0} total={Number(total)} />
    </View>
  </>
);

/** The box on sale, and the rider's rights to buy it. */
export function GoodsPanel({ part, state, actions }: Props) {
  const { goodsInfo } = state;
  // Only the first SKU's stock is shown. The chain gives undefined while the goods are loading or
  // when the list is empty, and the texts below then leave the number out.
  const stock = goodsInfo?.skuList?.[0]?.goodsStock;
  // purchasable also counts a right whose order is in payment, so the states 0 and 2 show "2次".
  // Such an order fades the button but does not disable it: a tap still reaches the action.
  const { slots, purchasable, hasOrderInPayment } = rightsOf(state);
  return (
    <Panel title="出行盲盒">
      <View style={texts.row}>
        <SquarePicture picture={imgs.erliuGoddessDay.mh_prize} size={s(52)} />
        <View style={texts.fill}>
          <Text style={texts.strong}>{goodsInfo?.goodsName}</Text>
          <Text style={texts.note}>邀请好友助力，解锁购买资格</Text>
        </View>
        <Tag text="限时抢购" colour={theme.accent} />
      </View>
      <Inset>
        {goodsInfo && <ErliuGoddessStockBar num={stock?.residue} total={stock?.publish} />}
        <Text style={texts.note}>{`共${stock?.publish ?? ''}份，先到先得`}</Text>
      </Inset>
      <Part of={part(state.purchaseQualificationData)}>
        <Inset>
          <Accent>购买资格</Accent>
          <View style={styles.slots}>
            {slots.map((slot, at) => (
              <CampaignPill key={at} label={slot} tone={SLOT_TONES[slot]} size="small" />
            ))}
          </View>
        </Inset>
        <View style={hasOrderInPayment && styles.faint}>
          <CampaignPill
            label={`购买盲盒（${purchasable}次）`}
            size="large"
            onPress={actions.handlePurchaseBlindBox}
          />
        </View>
      </Part>
    </Panel>
  );
}

export function OrdersPanel({
  part,
  state,
  actions,
  onView,
}: Props & { onView: (box: BoxFace) => void }) {
  const { isLoading, orderList } = state;
  // A loaded list hides the panel only when it is empty. A missing list hides it during loading;
  // once loading is over the panel is drawn, and `part` receives the undefined list.
  if (orderList ? orderList.length === 0 : isLoading) return null;
  return (
    <Panel title="已购盲盒" of={part(orderList)}>
      <Grid perRow={3}>
        {orderList?.map((order) => {
          // Prizes arrive separately from the orders, so a box first shows its order snapshot and
          // changes once prizeDetailsMap has its entry.
          const box = getOrderGoodsInfo(order, state.prizeDetailsMap);
          const { goodsName, imgUrl, userPrizeId } = box;
          // userPrizeId exists only on a box that is still closed, so it decides between opening
          // and viewing. The loose comparison catches both null and undefined, yet lets an id of 0
          // count as closed.
          const [label, onPress] =
            userPrizeId == null
              ? ['去查看', () => onView(box)]
              : ['拆盲盒', () => actions.handleTakeRafflePrize(userPrizeId)];
          return (
            <View key={order.orderId} style={styles.box}>
              <SquarePicture picture={imgUrl || imgs.erliuGoddessDay.mh_prize} size={s(64)} />
              <Text style={styles.boxName} numberOfLines={1}>
                {goodsName}
              </Text>
              <CampaignPill {...{ label, onPress }} size="small" name={`${label}，${goodsName}`} />
            </View>
          );
        })}
      </Grid>
    </Panel>
  );
}

export const OddsPanel = () => (
  <Panel>
    <Table head={['奖励类型', '概率', '价值说明']} rows={ODDS} widths={[3, 2, 5]} />
  </Panel>
);

const styles = StyleSheet.create({
  slots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: s(2) },
  faint: { opacity: 0.5 },
  /** Three stand side by side, and hold their words in the large font. */
  box: {
    alignItems: 'center',
    gap: s(8),
    paddingHorizontal: s(2),
    paddingVertical: s(12),
    borderRadius: s(12),
    backgroundColor: theme.pale,
  },
  boxName: { maxWidth: '100%', fontSize: s(13), color: colors.text },
});
