/*
 * Shows a sheet of choices over the screen and turns the rider's answer into a promise. The sheet
 * is added as an overlay layer, and a choice, the cancel button and the sheet's own close request
 * all lead to one callback, which takes the layer away and settles the promise.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { addLayer } from './overlay/layers';
import { Sheet } from './Sheet';
import { colors } from './theme';

export interface Choice<Value> {
  /**
   * Also the row's React key, so the texts within one sheet must differ.
   */
  text: string;
  value: Value;
}

interface Props<Value> {
  title: string;
  choices: readonly Choice<Value>[];
  /**
   * Backing out passes nothing, so a choice whose value is `undefined` could not be told from it.
   */
  onEnd: (value?: Value) => void;
}

function ActionSheet<Value>({ title, choices, onEnd }: Props<Value>) {
  return (
    <Sheet visible title={title} onRequestClose={() => onEnd()}>
      <ScrollView>
        {choices.map(({ text, value }) => (
          <Button
            key={text}
            label={text}
            onPress={() => onEnd(value)}
            style={styles.row}
            textStyle={styles.text}
          />
        ))}
      </ScrollView>
      <Button
        label="取消"
        onPress={() => onEnd()}
        style={[styles.row, styles.cancel]}
        textStyle={[styles.text, styles.cancelText]}
      />
    </Sheet>
  );
}

/** Lets the rider choose one of a few things. Gives nothing where the rider backs out. */
export const showActionSheet = <Value,>(
  title: string,
  choices: readonly Choice<Value>[],
): Promise<Value | undefined> =>
  new Promise((resolve) => {
    // Uses `layer` before the line that declares it, which works because this runs only on a tap,
    // after `addLayer` has returned.
    const end = (value?: Value) => {
      layer.close();
      resolve(value);
    };
    const layer = addLayer(<ActionSheet title={title} choices={choices} onEnd={end} />);
  });

const styles = StyleSheet.create({
  row: {
    minHeight: s(52),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: s(16),
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  text: { fontSize: s(16), textAlign: 'center' },
  cancel: { minHeight: s(58), borderTopWidth: s(8), borderTopColor: colors.background },
  cancelText: { color: colors.secondaryText },
});
