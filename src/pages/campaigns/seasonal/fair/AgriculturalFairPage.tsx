import { ScrollView, StyleSheet, View } from 'react-native';

import type { MallOrder } from '@/api/mallRecords';
import type { Mission } from '@/api/missionRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useTopCheck } from '@/app/useScreenFocus';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { picturesOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { missionsOf } from '../../kit/groupView';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Inset, Panel } from '../../kit/looks/Panel';
import { Picture } from '../../kit/looks/Picture';
import { Pill } from '../../kit/looks/Pill';
import { Themed } from '../../kit/looks/Themed';
import { useCampaign } from '../../kit/useCampaign';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';
import { RulesPanel } from '../../kit/looks/RulesPanel';
import { themes } from '../themes';

import { offerOfGoods, offerOfOrder } from './boxOrders';
import { BoxSheet } from './BoxSheet';
import { fairAction, type FairAction } from './fairAction';
import { loadFair } from './loadFair';
import { openBox } from './openBox';
import { useBoxPurchase } from './useBoxPurchase';

const ALARMED = { ...themes.fair, accent: colors.primary };

export function AgriculturalFairPage() {
  const feed = useCampaign({ load: loadFair });
  const purchase = useBoxPurchase(feed);
  const isOnTop = useTopCheck();
  const { group, order, goods } = feed.data ?? {};
  const action = fairAction({ order, goods });

  const showPrize = async (delivered: MallOrder) => {
    const { prizeData, notice } = await openBox(delivered);
    if (!isOnTop()) return;
    if (notice) toastUtil.message(notice);
    if (!prizeData) return;
    routerHelper.navigate({ name: 'AgriculturalFairReceivePage', params: { prizeData } });
  };

  const act = async () => {
    if (purchase.isBusy()) return;
    if (!order) purchase.show(goods && offerOfGoods(goods));
    else if (action.does === 'continue') purchase.show(await offerOfOrder(order));
    else if (action.does === 'open') await showPrize(order);
    else await feed.reload();
  };

  return (
    <CampaignPage theme={themes.fair} scene={{ uri: imgs.AgriculturalFair.all_bg }}>
      <ItemsSection items={missionsOf(group)} />
      <UnlockSection action={action} onPress={act} />
      <RulesPanel html={group?.groupRoleDesc} />
      <BoxSheet purchase={purchase} />
    </CampaignPage>
  );
}

const ItemsSection = ({ items }: { items: Mission[] }) => (
  <Panel title="盲盒好物">
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      {items.map((item) => (
        <View key={item.missionId} style={[texts.stack, styles.item]}>
          <Picture picture={picturesOf(item)[0]} size={s(64)} />
          <Text style={[texts.note, texts.centred]}>{item.missionName}</Text>
        </View>
      ))}
    </ScrollView>
  </Panel>
);

const UnlockSection = (props: { action: FairAction; onPress: () => Promise<void> }) => (
  <Panel title="解锁盲盒">
    <Text style={[texts.note, texts.centred]}>每个任务每个账号限完成一次</Text>
    <Inset>
      <Accent style={texts.strong}>惊喜盲盒</Accent>
      <Picture picture={imgs.AgriculturalFair.blind_box} size={s(88)} />
    </Inset>
    <Themed value={props.action.isError ? ALARMED : themes.fair}>
      <Pill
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
