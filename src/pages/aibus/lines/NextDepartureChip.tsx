/*
 * Words the next departure and shows it as a small chip with an icon. The chip tests the time as a
 * boolean, because an empty text returned as such would be a bare string outside a `Text`, which
 * React Native rejects.
 */
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { look, tints } from '../shared/look';

/**
 * Missing and empty times both give the empty text, so callers need no check of their own.
 */
export const nextDepartureText = (time?: string): string =>
  time ? `最近一班 ${formatTime(time, 'HH:mm')} 发车` : '';

/** Nothing without a time. */
export const NextDepartureChip = (props: { time?: string; icon?: ImageRequireSource }) =>
  !!props.time && (
    <View style={[look.row, styles.chip]}>
      <Mark source={props.icon ?? imgs.aiBus.notice} width={s(14)} />
      <Text style={styles.text}>{nextDepartureText(props.time)}</Text>
    </View>
  );

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: s(10),
    paddingVertical: s(5),
    borderRadius: s(16),
    backgroundColor: tints.paleBlue,
  },
  text: { fontSize: s(13), color: tints.deepBlue },
});
