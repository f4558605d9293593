/*
 * Shows the entry page of the bus service: a poster with titles, three tiles and a button that
 * moves on to the bus page. The first two tiles open web pages whose addresses are loaded after
 * mounting, and the third only shows a message. Each mount also reports a visit if a user id is
 * stored.
 */
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { dataOr } from '@/api/answers';
import { getHomeProperties } from '@/api/driverless';
import { buryingPoint } from '@/app/buryingPoint';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { useExtra } from '@/components/loaded/useExtra';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { s } from '@/utils/scaleSize';

import { look } from '../shared/look';

/**
 * The addresses are told apart by position alone: the first belongs to the first tile, the second
 * to the second. A failed request gives an empty array, so both tiles then have no address.
 */
const loadLinks = () => dataOr(getHomeProperties(), []);

/**
 * Without a stored user id nothing is reported.
 */
async function reportVisit(): Promise<void> {
  if (await store.get('userId')) await buryingPoint('智能驾驶首页', 1);
}

/**
 * Until the links have loaded, or if one is missing, the address is undefined and a press does
 * nothing.
 */
function openLink(title: string, uri?: string): void {
  if (!uri) return;
  const params = { uri, title, isHeader: true, returnTitle: ' ' };
  routerHelper.navigate({ name: 'WebViewPage', params });
}

/**
 * A plain function called during render, not a component, so it must not use hooks. It gives the
 * tiles their common size.
 */
const tile = (label: string, source: ImageSourcePropType, onPress: () => void) => (
  <Icon label={label} source={source} width={s(105)} height={s(112)} onPress={onPress} />
);

export function AiBusStartPage() {
  const [links] = useExtra(loadLinks, []);
  // `void` makes the effect return undefined; React would otherwise be handed the promise where it
  // expects a cleanup function.
  useEffect(() => void reportVisit(), []);

  const pictures = imgs.aiBus;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} bounces={false}>
      <Image source={pictures.start_bj} style={styles.poster} />
      <MyHeader style={look.overMap} />
      <View accessible role="heading" aria-label="智能驾驶 预约体验" style={styles.titles}>
        <Mark source={pictures.yytylc} width={s(300)} height={s(44)} />
        <Mark source={pictures.xgdt} width={s(220)} height={s(28)} />
      </View>
      <View style={styles.tiles}>
        {tile('澈港首线', pictures.cgsx, () => openLink('澈港首线', links[0]))}
        {tile('智能小车', pictures.znxc, () => openLink('智能小车', links[1]))}
        {tile('敬请期待', pictures.yjty, () => toastUtil.message('敬请期待'))}
      </View>
      <Icon
        label="进入"
        source={pictures.dj_btn}
        width={s(280)}
        height={s(52)}
        onPress={() => routerHelper.replace({ name: 'AiBusPage' })}
      />
    </ScrollView>
  );
}

/**
 * The poster is positioned absolutely, so it takes no room and the rest is drawn over it. The
 * fixed height of `titles` is what pushes the tiles down, and the content's `overflow` cuts off
 * whatever of the poster reaches beyond its end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#E6EFFD' },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: s(24), overflow: 'hidden' },
  poster: { position: 'absolute', width: '100%', height: s(812) },
  titles: { height: s(424), alignItems: 'center', gap: s(10), paddingTop: s(92) },
  tiles: { flexDirection: 'row', gap: s(12), marginBottom: s(32) },
});
