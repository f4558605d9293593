import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { colors } from './theme';

interface Props<Choice> {
  /** What is chosen, for blind riders. */
  name: string;
  choices: Choice[];
  chosen: Choice | undefined;
  onChoose: (choice: Choice) => void;
  /** The chosen one is white on the brand's colour. */
  filled?: boolean;
  /** Each is as wide as its words, for those of any length. */
  fitted?: boolean;
}

/** One of several: three in a row, or as many as large letters leave room for. */
export const Chips = <Choice extends { label: string }>(props: Props<Choice>) => (
  <View style={styles.chips} role="radiogroup" aria-label={props.name}>
    {props.choices.map((choice) => {
      const isChosen = choice.label === props.chosen?.label;
      return (
        <Button
          key={choice.label}
          role="radio"
          label={choice.label}
          checked={isChosen}
          onPress={() => props.onChoose(choice)}
          style={[
            styles.chip,
            props.fitted && styles.fitted,
            isChosen && (props.filled ? styles.filled : styles.chosen),
          ]}
          textStyle={[
            styles.label,
            isChosen && (props.filled ? styles.filledLabel : styles.chosenLabel),
          ]}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: s(8) },
  chip: {
    flexGrow: 1,
    minWidth: '28%',
    minHeight: s(44),
    paddingHorizontal: s(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#EEEEEE',
    borderRadius: s(6),
    backgroundColor: '#EEEEEE',
  },
  fitted: { flexGrow: 0, flexShrink: 1, minWidth: 0, paddingHorizontal: s(16) },
  chosen: { borderColor: colors.primary, backgroundColor: '#F9E5E6' },
  filled: { borderColor: colors.primary, backgroundColor: colors.primary },
  filledLabel: { color: colors.surface },
  label: { fontSize: s(14), color: '#000000' },
  chosenLabel: { color: colors.primary },
});
