import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { Text } from './Text';
import { colors } from './theme';

interface Props {
  label: string;
  value?: string | null;
  /** Small print under the label. */
  note?: string;
  /** What a blind rider hears, where that is not the label and the value. */
  spoken?: string;
  /** Without it the row only tells its value. */
  onPress?: () => void | Promise<void>;
  /** Makes the row a switch, in this position. */
  checked?: boolean;
  /** A tap is about the value itself, as with a phone number. */
  link?: boolean;
  /** The value is the rider's own choice, and stands out. */
  chosen?: boolean;
  /** Fills the row beside the label, as a field to type in. */
  children?: ReactNode;
}

/** One line of a `ListGroup`: all of it can be tapped. */
export function ListRow(props: Props) {
  const { label, value, note, spoken, onPress, checked, link = false, chosen, children } = props;
  const isSwitch = checked !== undefined;
  const content = (
    <>
      <View style={!children && styles.wideLabel}>
        <Text style={styles.label}>{label}</Text>
        {!!note && <Text style={styles.note}>{note}</Text>}
      </View>
      {children}
      {!!value && (
        <Text style={[styles.value, link && styles.link, chosen && styles.chosen]}>{value}</Text>
      )}
      {isSwitch && <Switch on={checked} />}
      {!!onPress && !isSwitch && !link && (
        <Image source={imgs.mine.right_jt} style={styles.arrow} />
      )}
    </>
  );

  // Spoken as one, unless there is a field in it.
  if (!onPress)
    return (
      <View style={styles.row} accessible={!children}>
        {content}
      </View>
    );
  const tappedAs = link ? 'link' : 'button';
  return (
    <Button
      label={spoken ?? [label, value, note].filter(Boolean).join('，')}
      role={isSwitch ? 'switch' : tappedAs}
      checked={checked}
      onPress={onPress}
      style={styles.row}
    >
      {content}
    </Button>
  );
}

const Switch = ({ on }: { on: boolean }) => (
  <View style={[styles.track, on && styles.trackOn]}>
    <View style={styles.thumb} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: s(52),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    paddingHorizontal: s(16),
    paddingVertical: s(8),
    backgroundColor: colors.surface,
  },
  label: { fontSize: s(15) },
  note: { marginTop: s(2), fontSize: s(12), color: colors.faintText },
  wideLabel: { flex: 1, minWidth: s(68) },
  value: { flexShrink: 1, fontSize: s(14), textAlign: 'right', color: colors.secondaryText },
  link: { color: colors.primary },
  chosen: { fontWeight: 'bold', color: colors.primary },
  arrow: { width: s(14), height: s(14) },
  track: {
    width: s(46),
    height: s(28),
    padding: s(2),
    borderRadius: s(14),
    alignItems: 'flex-start',
    backgroundColor: '#E5E5E5',
  },
  trackOn: { alignItems: 'flex-end', backgroundColor: '#FF3B30' },
  thumb: { width: s(24), height: s(24), borderRadius: s(12), backgroundColor: colors.surface },
});
