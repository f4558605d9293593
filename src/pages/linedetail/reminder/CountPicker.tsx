/*
 * Shows the chosen number of stops on a button that opens and closes a row of five choices. Only
 * whether the row is open is kept here; the count belongs to the parent and comes back as a prop
 * after onChoose.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

const counts = ['1', '2', '3', '4', '5'];

interface Props {
  /** "1" to "5", or the empty text. */
  count: string;
  onChoose: (count: string) => void;
}

/** How many stops ahead to remind. The choices open under the station's row. */
export function CountPicker({ count, onChoose }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // "2" reads "2站"; the empty text reads "提醒".
  const label = count ? `${count}站` : '提醒';
  const choose = (chosen: string) => {
    setIsOpen(false);
    onChoose(chosen);
  };
  // A fragment keeps the button and the choices direct children of the station's row. That row
  // wraps, so the choices, at full width, take a line of their own below it.
  return (
    <>
      <Button label={label} onPress={() => setIsOpen(!isOpen)} style={styles.opener}>
        <Text style={styles.chosen}>{label}</Text>
      </Button>
      {isOpen && (
        <View role="radiogroup" aria-label="提前几站提醒" style={styles.choices}>
          {counts.map((one) => (
            <Button
              key={one}
              role="radio"
              label={`${one}站`}
              checked={one === count}
              onPress={() => choose(one)}
              style={[styles.choice, one === count && styles.checked]}
            />
          ))}
        </View>
      )}
    </>
  );
}

/**
 * The choices' left padding of 34 is the list's mark of 22 plus the 12 before a station's name, so
 * both begin at the same edge.
 */
const styles = StyleSheet.create({
  opener: {
    minWidth: s(56),
    minHeight: s(44),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  chosen: {
    paddingHorizontal: s(10),
    paddingVertical: s(4),
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(12),
    fontSize: s(13),
    color: colors.primary,
  },
  choices: {
    width: '100%',
    flexDirection: 'row',
    gap: s(8),
    paddingLeft: s(34),
    paddingBottom: s(8),
  },
  choice: {
    flex: 1,
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(8),
    backgroundColor: colors.background,
  },
  checked: { borderWidth: 1, borderColor: colors.primary },
});
