/*
 * Shows the picture for an order's step and speaks its number and name in place of the picture.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { look } from './look';

/**
 * Each key also picks a picture, `Step1` to `Step5`, and the spoken label says five steps in all,
 * so these three change together.
 */
const names = {
  1: '下单付款',
  2: '司机来电沟通，确认行程',
  3: '等待出发时间，司机接驾',
  4: '准时接驾，出发',
  5: '行程结束',
};

export type Step = keyof typeof names;

/** How far an order has come. */
export const ProgressStrip = ({ step }: { step: Step }) => (
  <View style={look.card} accessible role="img" aria-label={`第${step}步，共5步：${names[step]}`}>
    <Image source={imgs.dz[`Step${step}`]} style={styles.strip} resizeMode="contain" />
  </View>
);

const styles = StyleSheet.create({ strip: { width: '100%', height: s(80) } });
