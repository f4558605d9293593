/*
 * Shows the fair's box goods, one button and the rules, and takes the rider from buying a box to
 * opening it. What loadFair brings is turned by fairAction into the button's label and deed, and
 * act carries that deed out: it opens the purchase sheet, fetches the prize or loads again. The
 * sheet's offer and its visibility are state of the page, so the sheet keeps its content while it
 * closes.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MallOrder } from '@/api/mallRecords';
import type { Mission } from '@/api/missionRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { isNoGroup, picturesOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { missionsOf } from '../../kit/groupView';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Inset, Panel } from '../../kit/looks/Panel';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { Themed } from '../../kit/looks/Themed';
import { useCampaign } from '../../kit/useCampaign';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';
import { RulesPanel } from '../../kit/looks/RulesPanel';
import { themes } from '../themes';

import { offerOfGoods, offerOfOrder, type BoxOffer } from './boxOrders';
import { BoxSheet } from './BoxSheet';
import { buyBox } from './buyBox';
import { fairAction, loadFair, type Fair, type FairAction } from './fair';
import { openBox } from './openBox';

/**
 * The fair's theme with another accent, for a button whose action reports an error.
 */
const ALARMED = { ...themes.fair, accent: colors.primary };

export function AgriculturalFairPage() {
  const feed = useCampaign({ load: loadFair });
  const screen = useScreenLife();
  const [offer, setOffer] = useState<BoxOffer>({});
  const [isBuying, setIsBuying] = useState(false);

  // Without an offer, as when the order can't be read, the sheet stays shut and the former offer
  // is kept.
  const show = (next: BoxOffer | undefined) => {
    if (!next) return;
    setOffer(next);
    setIsBuying(true);
  };
  const pay = async () => {
    // The button can still be hit while the sheet slides away.
    if (!isBuying) return;
    // Closed before the payment starts, so that a later tap on the sliding sheet ends at the check
    // above. The offer itself stays set, and buyBox works on it.
    setIsBuying(false);
    return buyBox(screen, offer, feed.reload);
  };
  const showPrize = async (delivered: MallOrder) => {
    const { prizeData, notice } = await openBox(delivered);
    // The box has been opened by now, so both the notice and the move to the prize page go through
    // the screen's own leave. A notice may come without a prize, and then the rider stays here.
    screen.leave(() => {
      if (notice) toastUtil.message(notice);
      if (!prizeData) return;
      routerHelper.navigate({ name: 'AgriculturalFairReceivePage', params: { prizeData } });
    });
  };
  // An order goes before the goods: only a rider without one gets the offer to buy. With an order,
  // 'continue' reads it afresh for the sheet, 'open' fetches the prize, and anything else, such as
  // 'refresh', just loads again.
  const act = async ({ order, goods }: Fair, { does }: FairAction) => {
    if (!order) show(goods && offerOfGoods(goods));
    else if (does === 'continue') show(await offerOfOrder(order));
    else if (does === 'open') await showPrize(order);
    else await feed.reload();
  };

  return (
    <CampaignPage
      theme={themes.fair}
      scene={{ uri: imgs.AgriculturalFair.all_bg }}
      feed={feed}
      isNone={({ group, order, goods }) => isNoGroup(group) && !order && !goods}
    >
      {(fair) => {
        // Worked out once per render, so the label the rider sees and the deed behind the tap come
        // from the same load.
        const action = fairAction(fair);
        return (
          <>
            <ItemsSection items={missionsOf(fair.group)} />
            <UnlockSection action={action} onPress={() => act(fair, action)} />
            <RulesPanel html={fair.group.groupRoleDesc} />
            <BoxSheet
              offer={offer}
              visible={isBuying}
              onPay={pay}
              onClose={() => setIsBuying(false)}
            />
          </>
        );
      }}
    </CampaignPage>
  );
}

/**
 * Gives false for an empty list, which React draws as nothing, so no empty panel is left.
 */
const ItemsSection = ({ items }: { items: Mission[] }) =>
  items.length > 0 && (
    <Panel title="盲盒好物">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        {items.map((item) => (
          <View key={item.missionId} style={[texts.stack, styles.item]}>
            <SquarePicture picture={picturesOf(item)[0]} size={s(64)} />
            <Text style={[texts.note, texts.centred]}>{item.missionName}</Text>
          </View>
        ))}
      </ScrollView>
    </Panel>
  );

/**
 * The button is dead while the action has no deed, which is the case when nobody knows whether the
 * rider has an order.
 */
const UnlockSection = (props: { action: FairAction; onPress: () => Promise<void> }) => (
  <Panel title="解锁盲盒">
    <Text style={[texts.note, texts.centred]}>每个任务每个账号限完成一次</Text>
    <Inset>
      <Accent style={texts.strong}>惊喜盲盒</Accent>
      <SquarePicture picture={imgs.AgriculturalFair.blind_box} size={s(88)} />
    </Inset>
    <Themed value={props.action.isError ? ALARMED : themes.fair}>
      <CampaignPill
        label={props.action.label}
        size="large"
        disabled={!props.action.does}
        onPress={props.onPress}
      />
    </Themed>
  </Panel>
);

const styles = StyleSheet.create({
  strip: { minHeight: s(88) },
  /** A fifth one peeps in, and shows that the strip goes on. */
  item: { width: s(74) },
});
