/*
 * Draws the staff welfare page: it loads one mission group with the status of its missions and
 * shows each mission as a card in a two-column grid. The state of the load feeds both the header,
 * whose record link appears once the group is there, and Loaded, which hands group and status to
 * Welfare. Welfare takes its texts from the group's settings and works out the state of each card
 * through gifts.ts. Nothing is reserved from here: the cards, the link and the mall button
 * navigate to other pages.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import type { Mission, MissionGroup } from '@/api/missionRecords';
import { getMissionGroupByWhite } from '@/api/missions';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { colors } from '@/components/theme';
import { picturesOf, settingsOf } from '@/missions/groups';
import { type GroupWithStatus, loadGroup } from '@/missions/loadGroup';
import { OpeningAdvert } from '@/pages/points/parts/OpeningAdvert';
import { HeaderLink } from '@/pages/points/parts/TextLink';
import { WideButton } from '@/pages/points/parts/WideButton';
import { PALE_RED, looks } from '@/pages/points/parts/looks';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import { GiftButton, PriceTag } from './GiftMarks';
import { HighlightLabel, welfareLooks } from './WelfareFrame';
import {
  type GiftState,
  WELFARE_GROUP,
  type WelfareTexts,
  giftState,
  reservationOf,
  runStatusOf,
} from './gifts';

/**
 * Two ideographic spaces, the usual indent of a Chinese paragraph. Each is as wide as one
 * character, so the indent grows with the font.
 */
const INDENT = '\u3000\u3000';

/**
 * It stands outside the component and so stays the same function over all renders. The request is
 * passed as a function, too: nothing is sent until that function is called.
 */
const loadWelfare = () =>
  loadGroup(WELFARE_GROUP, () => getMissionGroupByWhite({ missionGroupCode: WELFARE_GROUP }));

/** "员工关怀": the gift sets of which a member of staff may reserve one. */
export function StaffActivie() {
  const load = useLoad(loadWelfare);
  useReload(load.reload, { needsLogin: true });
  const { now } = load;
  // reservationOf picks the taken set out of the status first. Where none is taken, userData and
  // detail are undefined, and the record page opens all the same with customObj.
  const openRecord = (welfare: GroupWithStatus) =>
    routerHelper.navigateForAPI({ name: 'ReservationRecordPage', params: reservationOf(welfare) });

  // The header and the advert stand outside the ScrollView and do not scroll with it. The two
  // images styled as ground are absolute and come first among their siblings, so that the title
  // and the body are painted over them.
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

/**
 * Gets the loaded value spread into its props, so neither group nor status needs a check. The
 * missionList may still be absent, and the grid is then empty.
 */
function Welfare({ group, status }: GroupWithStatus) {
  // An empty or absent tital drops the introduction, and an absent dayDesc drops its label, as
  // HighlightLabel draws nothing without a text.
  const { tital, dayDesc } = settingsOf<WelfareTexts>(group);
  // Passes the raw runStatus and not the card's GiftState, because the two readings differ: the
  // text "-1" gives reserved on a card, but closed by giftStateInDetail.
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

/**
 * The words are fixed here, "one of five" included; they are not counted from missionList.
 */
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

/**
 * Pairs of a label and a key of the white-list record, in the order shown. With `as const` the
 * keys keep their literal types, so white?.[key] is checked against the record's fields.
 */
const FACTS = [
  ['姓名', 'operator'],
  ['手机号', 'phone'],
  ['所在单位', 'companyOne'],
  ['部门名称', 'companyTwo'],
] as const;

/** The rider as the white list knows them. */
const StaffCard = ({ white }: Pick<MissionGroup, 'white'>) => (
  <View style={looks.card}>
    <Text style={looks.title} role="heading">
      个人信息
    </Text>
    <View style={styles.facts}>
      {FACTS.map(([label, key]) => (
        <View key={key} style={styles.fact} accessible>
          <Text style={looks.note}>{label}</Text>
          <Text style={styles.value}>{white?.[key]}</Text>
        </View>
      ))}
    </View>
  </View>
);

interface Props {
  /**
   * Gives the name, the first picture and the price. Its `ordered` flag fades the button and has
   * no part in `state`.
   */
  set: Mission;
  /**
   * Worked out by the parent from the group's status: a run status of 0, for example, arrives here
   * as open.
   */
  state: GiftState;
  /**
   * Called from two places with the same effect: the picture with its name, and the button at the
   * foot.
   */
  onOpen: () => void;
}

/** One gift set in a grid of two columns. It opens in any state. */
const GiftCard = ({ set, state, onOpen }: Props) => (
  <View style={styles.card}>
    <Button label={set.missionName ?? ''} onPress={onOpen} style={styles.set}>
      <RemoteImage source={picturesOf(set)[0]} style={styles.picture} />
      <Text style={[looks.name, styles.name]}>{set.missionName}</Text>
    </Button>
    <PriceTag set={set} />
    <View style={styles.foot}>
      <GiftButton state={state} name={set.missionName} isFaded={!!set.ordered} onPress={onOpen} />
    </View>
  </View>
);

/**
 * Two cards of 48.5% leave 3% of the row, which space-between puts in the middle; a third card
 * would not fit. Cards in a row stretch to the same height, and flexGrow on `set` takes up what is
 * spare, so that prices and buttons stay at the bottom, level with those of the neighbour.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PALE_RED },
  banner: { height: s(160), justifyContent: 'center' },
  title: { width: s(190), height: s(76) },
  introduction: { fontSize: s(14), fontWeight: 'bold', lineHeight: s(24) },
  heading: { alignItems: 'center', gap: s(4), marginTop: s(6) },
  rule: { width: s(32), height: s(2), backgroundColor: colors.primary },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: s(10) },
  /** In the large font the last of them go below the others. */
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: s(8) },
  fact: { maxWidth: '100%', gap: s(4) },
  value: { fontSize: s(12) },
  card: {
    width: '48.5%',
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  set: { flexGrow: 1 },
  picture: { aspectRatio: 1, backgroundColor: colors.line },
  name: { padding: s(8), textAlign: 'center' },
  foot: { paddingHorizontal: s(14), paddingBottom: s(12) },
});
