/*
 * Draws the chosen amount in large type and a grid of preset buttons below it. It keeps no state:
 * a tap hands the preset to onChoose, and the button is marked only once the parent passes that
 * preset back as the amount. A parent that ignores a tap therefore leaves the display as it was.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /**
   * Empty shows the hint. A button is marked by exact text, so '50' marks one and '50.0' would
   * mark none.
   */
  amount: string;
  onChoose: (amount: string) => void;
}

/**
 * Whole yuan without decimals, because '.00' is appended for display: '50' reads 50.00, while
 * '9.9' would read 9.9.00.
 */
const PRESETS = ['20', '30', '50', '100', '150', '200'];
const TITLE = '充值金额（元）';

/** The amount to top up, and the presets that it is chosen from. */
export const AmountChoice = ({ amount, onChoose }: Props) => (
  <View style={styles.area}>
    <Text style={styles.title}>{TITLE}</Text>
    <View style={styles.line}>
      <Text style={amount ? styles.amount : styles.hint}>
        {amount ? `${amount}.00` : '请选择充值金额'}
      </Text>
    </View>
    <View role="radiogroup" aria-label={TITLE} style={styles.presets}>
      {PRESETS.map((preset) => (
        <Button
          key={preset}
          label={`${preset} 元`}
          role="radio"
          checked={preset === amount}
          onPress={() => onChoose(preset)}
          style={[styles.preset, preset === amount && styles.chosen]}
          textStyle={[styles.presetText, preset === amount && styles.chosenText]}
        />
      ))}
    </View>
  </View>
);

/**
 * A basis of 30% allows at most three presets in a line, as four would need 120%, and flexGrow
 * shares out the width that is left.
 */
const styles = StyleSheet.create({
  area: { paddingHorizontal: s(16), paddingTop: s(8) },
  title: { fontSize: s(15), fontWeight: 'bold' },
  line: {
    height: s(60),
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  amount: { fontSize: s(34), fontWeight: 'bold' },
  hint: { fontSize: s(18), color: colors.faintText },
  presets: { flexDirection: 'row', flexWrap: 'wrap', gap: s(12), paddingVertical: s(16) },
  preset: {
    flexBasis: '30%',
    flexGrow: 1,
    height: s(54),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(10),
    borderWidth: 1,
    borderColor: '#dddddd',
    backgroundColor: colors.surface,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.04)',
  },
  chosen: { borderColor: colors.primary, backgroundColor: '#FDF4F4' },
  presetText: { fontSize: s(18), fontWeight: '500' },
  chosenText: { color: colors.primary },
});
