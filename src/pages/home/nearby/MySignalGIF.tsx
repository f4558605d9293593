import { Image, StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

/** Marks a time as live. The picture moves by itself, so that many of them cost no work. */
export const MySignalGIF = () => <Image source={imgs.common.signal} style={styles.signal} alt="" />;

const styles = StyleSheet.create({ signal: { width: s(6), height: s(6) } });
