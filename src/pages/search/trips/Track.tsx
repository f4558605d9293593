import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /** Where it begins. */
  title?: string | null;
  /** Where it ends. */
  foot?: string | null;
  isRide?: boolean;
  /** The trip begins here. */
  isStart?: boolean;
  children: ReactNode;
}

/** A part of the way, drawn beside what there is to say of it. */
export const Track = ({ title, foot, isRide = false, isStart = false, children }: Props) => (
  <View style={[styles.row, !!foot && styles.ended]}>
    <View style={styles.column}>
      <View style={[styles.line, isRide && styles.rails]} />
      {(isRide || isStart) && <View style={[styles.dot, isStart && styles.filled]} />}
      {isRide && <View style={[styles.dot, styles.last]} />}
    </View>
    <View style={[styles.texts, !foot && styles.open]}>
      {!!title && <Text style={styles.place}>{title}</Text>}
      {children}
      {!!foot && <Text style={styles.place}>{foot}</Text>}
    </View>
  </View>
);

const WIDTH = s(14);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: s(12) },
  column: { width: WIDTH, alignItems: 'center' },
  line: {
    flex: 1,
    width: s(4),
    marginVertical: s(4),
    borderRadius: s(2),
    backgroundColor: '#cccccc',
  },
  rails: { backgroundColor: colors.primary },
  dot: {
    position: 'absolute',
    top: s(3),
    width: WIDTH,
    height: WIDTH,
    borderWidth: s(3),
    borderRadius: WIDTH / 2,
    borderColor: colors.primary,
    backgroundColor: colors.surface,
  },
  filled: { backgroundColor: colors.primary },
  last: { top: 'auto', bottom: s(3) },
  texts: { flex: 1, gap: s(6) },
  place: { fontSize: s(16), lineHeight: s(22), fontWeight: '600' },
  /** The line goes on to what comes next, or ends beside the last name. */
  open: { paddingBottom: s(16) },
  ended: { marginBottom: s(16) },
});
