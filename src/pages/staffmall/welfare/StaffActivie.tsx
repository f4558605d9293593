import { Image, ScrollView, StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { getMissionGroupByWhite } from '@/api/missions';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { imgs } from '@/assets/imgs';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { settingsOf } from '@/missions/groups';
import { loadGroup, type GroupWithStatus } from '@/missions/loadGroup';
import { looks, PALE_RED } from '@/pages/points/parts/looks';
import { OpeningAdvert } from '@/pages/points/parts/OpeningAdvert';
import { HeaderLink } from '@/pages/points/parts/TextLink';
import { WideButton } from '@/pages/points/parts/WideButton';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import { GiftCard } from './GiftCard';
import { giftState, reservationOf, runStatusOf, WELFARE_GROUP, type WelfareTexts } from './gifts';
import { HighlightLabel } from './HighlightLabel';
import { StaffCard } from './StaffCard';
import { welfareLooks } from './WelfarePage';

const INDENT = '\u3000\u3000';

const loadWelfare = () =>
  loadGroup(WELFARE_GROUP, () => getMissionGroupByWhite({ missionGroupCode: WELFARE_GROUP }));

/** "员工关怀": the gift sets of which a member of staff may reserve one. */
export function StaffActivie() {
  const load = useLoad(loadWelfare);
  useReload(load.reload, { needsLogin: true });
  const { now } = load;
  const openRecord = (welfare: GroupWithStatus) =>
    routerHelper.navigateForAPI({ name: 'ReservationRecordPage', params: reservationOf(welfare) });

  return (
    <View style={styles.page}>
      <MyHeader
        rightView={
          now.state === 'there' && (
            <HeaderLink text="预定记录" onPress={() => openRecord(now.value)} />
          )
        }
      />
      <ScrollView>
        <View style={styles.banner} accessible role="heading" aria-label="员工关怀">
          <Image source={imgs.staffActivie.top_bg} style={welfareLooks.ground} />
          <Image source={imgs.staffActivie.title_s} style={styles.title} />
        </View>
        <View>
          <Image
            source={imgs.staffActivie.bottom_bg}
            style={welfareLooks.ground}
            resizeMode="stretch"
          />
          <View style={welfareLooks.body}>
            <Loaded of={load} small>
              {(welfare) => <Welfare {...welfare} />}
            </Loaded>
          </View>
        </View>
      </ScrollView>
      <OpeningAdvert locationId={AdvertisingSpaceID.staffMallModel} />
    </View>
  );
}

function Welfare({ group, status }: GroupWithStatus) {
  const { tital, dayDesc } = settingsOf<WelfareTexts>(group);
  const openSet = (detail: Mission) => {
    const params = { detail, runStatus: runStatusOf(status, detail), customObj: group.customObj };
    routerHelper.navigate({ name: 'ProductDetail', params });
  };
  const openMall = () =>
    routerHelper.navigate({ name: 'PointsMallSA', params: { missionGroup: group } });

  return (
    <>
      {!!tital && <Text style={styles.introduction}>{INDENT + tital}</Text>}
      <HighlightLabel text={dayDesc} />
      <StaffCard white={group.white} />
      <GiftsHeading />
      <View style={styles.grid}>
        {group.missionList?.map((set) => (
          <GiftCard
            key={set.missionId}
            set={set}
            state={giftState(runStatusOf(status, set))}
            onOpen={() => openSet(set)}
          />
        ))}
      </View>
      <WideButton title="购买更多商品" onPress={openMall} />
      <View style={looks.card}>
        <HighlightLabel text="活动规则" />
        <WebViewHtmlView content={group.groupRoleDesc || '<p></p>'} />
      </View>
    </>
  );
}

const GiftsHeading = () => (
  <View style={styles.heading}>
    <View style={looks.row}>
      <View style={styles.rule} />
      <Text style={welfareLooks.heading} role="heading">
        爱心包预订
      </Text>
      <View style={styles.rule} />
    </View>
    <Text style={looks.name}>(五选一)</Text>
    <Text style={welfareLooks.note}>(以下图片为设计样稿，具体样式以实物为准)</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PALE_RED },
  banner: { height: s(160), justifyContent: 'center' },
  title: { width: s(190), height: s(76) },
  introduction: { fontSize: s(14), fontWeight: 'bold', lineHeight: s(24) },
  heading: { alignItems: 'center', gap: s(4), marginTop: s(6) },
  rule: { width: s(32), height: s(2), backgroundColor: colors.primary },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: s(10) },
});
