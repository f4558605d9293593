/*
 * Builds the home page of the bus service: a film, the way to booking, two tiles and the rider's
 * coming reservations. The film's address and the reservations load separately, so neither waits
 * for the other. The reservations carry the time of their answer, from which each row counts down;
 * a row that reaches departure, and the `upDateTimeOut` event, load them afresh.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View, type ImageRequireSource } from 'react-native';

import { dataOr, successOf } from '@/api/answers';
import { getHomeFile, queryUserNearPlan } from '@/api/driverless';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { useReload } from '@/app/useReload';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { HtmlPage } from '@/components/html/HtmlPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useExtra } from '@/components/loaded/useExtra';
import { useLoad } from '@/components/loaded/useLoad';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { BlueButton } from '../shared/BlueButton';
import { look, tints } from '../shared/look';
import { Nothing } from '../shared/Nothing';

import { ComingRow } from './ComingRow';
import { videoPage } from './videoPage';

/**
 * A failed request gives an empty address, for which `Video` leaves out the player.
 */
const loadVideo = () => dataOr(getHomeFile(), '');

/**
 * A falsy answer is passed on as it is, so that a failed request does not look like an empty list;
 * a successful one without data does become an empty list. `at` is read after the answer has come,
 * so the time spent on the request is not counted as waiting time.
 */
async function loadComing() {
  const answer = await successOf(queryUserNearPlan());
  return answer && { plans: answer.data ?? [], at: Date.now() };
}

export function AiBusPage() {
  const coming = useLoad(loadComing);
  // The countdowns have stood still in the background.
  useEvent('upDateTimeOut', useReload(coming.reload));
  // Nothing happens on mount; the returned cleanup deletes `checkedUser` from the store when the
  // page unmounts, so that entry does not outlive the page.
  useEffect(() => () => void store.delete('checkedUser'), []);

  return (
    <View style={look.page}>
      <MyHeader title="澈港公交智能驾驶测试线" />
      <ScrollView contentContainerStyle={look.cards} bounces={false}>
        <Video />
        <Invitation />
        <View style={styles.tiles}>
          <Tile
            title="预约记录"
            hint="查看历史预约"
            icon={imgs.aiBus.yyjl}
            onPress={() => routerHelper.navigate('MyReservationPage')}
          />
          <Tile
            title="敬请期待"
            hint="期待等多服务"
            icon={imgs.aiBus.jqqd}
            onPress={() => toastUtil.message('神秘功能即将上线，请您敬请期待')}
          />
        </View>
        <Text style={look.title} role="heading">
          最近预约
        </Text>
        <Loaded of={coming} small>
          {({ plans, at }) =>
            plans.length === 0 ? (
              <Nothing picture={imgs.aiBus.nodata} text="暂无预约记录" />
            ) : (
              plans.map((plan, place) => (
                <ComingRow key={place} plan={plan} loadedAt={at} onDeparture={coming.reload} />
              ))
            )
          }
        </Loaded>
      </ScrollView>
    </View>
  );
}

/**
 * The box has a fixed height and a pale ground whether or not there is an address, so the content
 * below does not jump when the film arrives.
 */
function Video() {
  const [address] = useExtra(loadVideo, '');
  return (
    <View style={styles.video}>
      {!!address && (
        <HtmlPage html={videoPage(address)} title="介绍视频" playsVideo onMessage={() => {}} />
      )}
    </View>
  );
}

/**
 * The texts take the width that the picture leaves over. The button pushes the list page, so going
 * back leads here again.
 */
const Invitation = () => (
  <View style={look.card}>
    <View style={look.row}>
      <View style={styles.texts}>
        <Text style={look.title}>预约智能驾驶体验</Text>
        <Text style={look.detail}>体验未来出行方式</Text>
        <Text style={look.detail}>感受智能驾驶的魅力</Text>
      </View>
      <Mark source={imgs.aiBus.rl} width={s(99)} height={s(76)} />
    </View>
    <BlueButton
      title="立即预约"
      icon={imgs.aiBus.ljyy}
      onPress={() => routerHelper.navigate('AiBusListPage')}
    />
  </View>
);

/**
 * The title is used twice, as visible text and as the button's label; the hint is visible text
 * only.
 */
interface TileProps {
  title: string;
  hint: string;
  icon: ImageRequireSource;
  onPress: () => void;
}

/**
 * Tiles in a row share its width equally through `flex: 1`. Inside, the texts take what the icon
 * leaves over, which keeps the icon at the far edge.
 */
const Tile = ({ title, hint, icon, onPress }: TileProps) => (
  <Button label={title} onPress={onPress} style={[look.card, look.row, styles.tile]}>
    <View style={styles.texts}>
      <Text style={look.title}>{title}</Text>
      <Text style={look.detail}>{hint}</Text>
    </View>
    <Mark source={icon} width={s(36)} />
  </Button>
);

/**
 * `overflow: 'hidden'` on the video box cuts the player to the rounded corners. The tile's `gap:
 * 0` comes last in its style list and so overrides any gap from the shared styles.
 */
const styles = StyleSheet.create({
  video: {
    height: s(200),
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: tints.paleBlue,
  },
  texts: { flex: 1, gap: s(4) },
  tiles: { flexDirection: 'row', gap: s(12) },
  tile: { flex: 1, gap: 0, paddingHorizontal: s(12) },
});
