/*
 * Shows the two directions of a line as one rounded bar and reports which half is pressed. The
 * choice stays with the parent: `chosen` comes in, `onChange` goes out with the index of the half,
 * and nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

type Name = string | null | undefined;

interface Props {
  /** Of both ways; a line may run one way only. */
  names: [Name, Name];
  /**
   * Index into `names`, 0 or 1; another number would leave both halves unmarked.
   */
  chosen: number;
  onChange: (direction: number) => void;
}

/** One bar of two halves. */
export const DirectionSwitch = ({ names, chosen, onChange }: Props) => (
  <View style={styles.bar} role="radiogroup" aria-label="方向">
    {names.map((name, direction) => (
      <Button
        key={direction}
        label={name || '反方向'}
        role="radio"
        checked={direction === chosen}
        onPress={() => onChange(direction)}
        style={[styles.half, direction === chosen && styles.chosenHalf]}
      >
        <Text style={[styles.name, direction === chosen && styles.chosenName]}>{name}</Text>
      </Button>
    ))}
  </View>
);

/**
 * `overflow: 'hidden'` lets the bar's round corners cut the square ones of the coloured half.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    margin: s(15),
    borderRadius: s(22),
    overflow: 'hidden',
    backgroundColor: '#EEEEEE',
  },
  half: {
    flex: 1,
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: s(8),
    paddingVertical: s(6),
  },
  chosenHalf: { backgroundColor: colors.primary },
  name: { fontSize: s(13), fontWeight: 'bold', textAlign: 'center', color: '#000000' },
  chosenName: { color: colors.surface },
});
