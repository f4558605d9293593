/*
 * Draws the two dialogs around a reservation, the question before it and the message after it, in
 * one shared Frame. Neither keeps any state, and RnModal is passed `visible` at every render, so
 * the owner shows a dialog by mounting it and has to unmount it when onClose is called.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { RnModal } from '@/components/RnModal';
import { Text } from '@/components/Text';
import { dialogLooks } from '@/pages/points/parts/CentredDialog';
import { looks } from '@/pages/points/parts/looks';
import { WideButton } from '@/pages/points/parts/WideButton';
import { s } from '@/utils/scaleSize';

import { welfareLooks } from './WelfareFrame';

type Closable = { onClose: () => void };

/**
 * The title serves twice, as the label of the modal and as the heading inside. The image is
 * absolute and comes first, so the content is painted over it.
 */
const Frame = ({ title, onClose, children }: Closable & { title: string; children: ReactNode }) => (
  <RnModal visible label={title} onRequestClose={onClose}>
    <Image source={imgs.staffActivie.modal_bg} style={welfareLooks.ground} resizeMode="stretch" />
    <View style={styles.content}>
      <Text style={dialogLooks.title} role="heading">
        {title}
      </Text>
      {children}
    </View>
  </RnModal>
);

/**
 * Confirming does not call onClose: the owner decides what follows once its promise has settled.
 */
export const ConfirmDialog = ({
  onConfirm,
  onClose,
}: Closable & { onConfirm: () => Promise<void> }) => (
  <Frame title="是否确定预定该套装？" onClose={onClose}>
    <Text style={dialogLooks.line}>一旦预定，不可退订</Text>
    <View style={looks.row}>
      <WideButton title="取消" onPress={onClose} plain fills />
      <WideButton title="确定预定" onPress={onConfirm} fills />
    </View>
  </Frame>
);

export const ReservedDialog = ({ onClose }: Closable) => (
  <Frame title="您已成功预定该套装！" onClose={onClose}>
    <View>
      <Text style={dialogLooks.line}>套装将于6月19日-6月26日</Text>
      <Text style={dialogLooks.line}>通过各公司进行发放，敬请期待。</Text>
    </View>
    <Text style={welfareLooks.note}>（如需额外订购套餐商品，请前往员工商城购买）</Text>
    <WideButton title="我知道了" onPress={onClose} />
  </Frame>
);

const styles = StyleSheet.create({ content: { gap: s(18), padding: s(24), paddingTop: s(32) } });
