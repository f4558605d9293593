import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { toastUtil } from '@/components/overlay/toast';
import { usePicturePager } from '@/components/photos/usePicturePager';
import { colors } from '@/components/theme';
import { picturesOf } from '@/missions/groups';
import { PALE_RED, looks } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

import type { StaffmallRoutes } from '../routes';

import { GiftButton, PriceTag } from './GiftMarks';
import { WelfareFrame, welfareLooks } from './WelfareFrame';
import { type GiftContent, contentsOf, giftStateInDetail, reserve } from './gifts';
import { ConfirmDialog, ReservedDialog } from './reservationDialogs';

type Step = 'looking' | 'confirming' | 'reserving' | 'telling' | 'reserved';

/** One gift set, and its reservation. */
export function ProductDetail({
  route,
}: ScreenProps<Partial<StaffmallRoutes['ProductDetail']> | undefined>) {
  const { detail, runStatus } = route.params ?? {};
  const [step, setStep] = useState<Step>('looking');
  const screen = useScreenLife();
  const state =
    step === 'telling' || step === 'reserved' ? 'reserved' : giftStateInDetail(runStatus);

  const ask = () => setStep(step === 'looking' ? 'confirming' : step);
  const confirm = async () => {
    if (!detail) return;
    setStep('reserving');
    const outcome = await screen.whileOpen(reserve(detail));
    // The page before loads the states anew: there the set reads as reserved, or can be had again.
    if (outcome === 'unclear') return screen.goBack();
    if (outcome === 'untold') toastUtil.fail('预定失败');
    setStep(outcome === 'reserved' ? 'telling' : 'looking');
  };

  return (
    <WelfareFrame>
      <ScrollView contentContainerStyle={welfareLooks.body}>
        <Text style={welfareLooks.heading} role="heading">
          商品详情
        </Text>
        <GiftPictures set={detail} />
        <Text style={welfareLooks.note}>（图片为设计样稿，具体样式以实物为准）</Text>
        <View style={looks.card}>
          {!!detail?.missionName && (
            <Text style={looks.title} role="heading">
              {detail.missionName}
            </Text>
          )}
          <View>
            <GiftContentRow />
            {contentsOf(detail).map(({ pType, desc }, at) => (
              <GiftContentRow key={at} place={at + 1} pType={pType} desc={desc} />
            ))}
          </View>
        </View>
        <View style={looks.card}>
          <Text style={looks.title} role="heading">
            活动详情
          </Text>
          <WebViewHtmlView content={detail?.reachDesc || '<p>暂无内容</p>'} keepsPictures />
        </View>
      </ScrollView>
      {detail && (
        <View style={looks.bar}>
          <View style={looks.fill}>
            <GiftButton state={state} onPress={ask} />
          </View>
        </View>
      )}
      {step === 'confirming' && (
        <ConfirmDialog onConfirm={confirm} onClose={() => setStep('looking')} />
      )}
      {step === 'telling' && <ReservedDialog onClose={() => setStep('reserved')} />}
    </WelfareFrame>
  );
}

const SIDE = s(317);

function GiftPictures({ set }: { set: Mission | undefined }) {
  const pictures = picturesOf(set);
  const { shown, scrollProps } = usePicturePager(0, SIDE);
  return (
    <View style={styles.box}>
      <ScrollView {...scrollProps}>
        {pictures.map((address, at) => (
          <View key={at} style={styles.page}>
            <RemoteImage source={address} style={looks.fill} contentFit="contain" />
          </View>
        ))}
      </ScrollView>
      <PriceTag set={set} />
      {pictures.length > 0 && (
        <Text style={[looks.counter, styles.counter]}>{`${shown + 1}/${pictures.length}`}</Text>
      )}
    </View>
  );
}

/** A row of a set's contents. An empty cell shows its heading, so a row of nothing is the head. */
const GiftContentRow = ({ place, pType, desc }: GiftContent & { place?: number }) => (
  <View style={[styles.row, !place && styles.head]} accessible>
    <Text style={[styles.cell, styles.place]}>{place ?? '序号'}</Text>
    <Text style={[styles.cell, styles.kind]}>{pType || '品类'}</Text>
    <Text style={[styles.cell, styles.description]}>{desc || '介绍'}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: SIDE,
    height: SIDE,
    alignSelf: 'center',
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  page: { width: SIDE, height: SIDE, padding: SIDE * 0.05 },
  counter: { bottom: s(10) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  head: { backgroundColor: PALE_RED },
  cell: { paddingHorizontal: s(4), paddingVertical: s(8), fontSize: s(13) },
  place: { flex: 0.6, textAlign: 'center' },
  kind: { flex: 0.8, textAlign: 'center' },
  description: { flex: 2.2 },
});
