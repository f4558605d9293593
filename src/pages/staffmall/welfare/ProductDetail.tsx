import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { looks } from '@/pages/points/parts/looks';

import type { StaffmallRoutes } from '../routes';

import { GiftButton } from './GiftButton';
import { GiftContentRow } from './GiftContentRow';
import { GiftPictures } from './GiftPictures';
import { contentsOf, giftStateInDetail, reserve } from './gifts';
import { ConfirmDialog, ReservedDialog } from './reservationDialogs';
import { welfareLooks, WelfarePage } from './WelfarePage';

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
    const reservation = await screen.answer(reserve(detail));
    // The page before loads the states anew: there the set reads as reserved, or can be had again.
    if (reservation === 'unclear') return screen.goBack();
    if (reservation === 'failed') toastUtil.fail('预定失败');
    setStep(reservation === 'reserved' ? 'telling' : 'looking');
  };

  return (
    <WelfarePage>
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
    </WelfarePage>
  );
}
