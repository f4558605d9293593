/*
 * Puts the two states of the vibration setting side by side in one row, as radio buttons. The
 * parent holds the value: a press hands it up as { shake: 1 } or { shake: 0 }, and the captions
 * change when it comes back.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { ListRow } from '@/components/ListRow';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/**
 * Stands before each button's spoken label as well, since 开启 heard alone would not tell what it
 * turns on.
 */
const LABEL = '播报震动';

const choices = [
  { text: '开启', value: 1 },
  { text: '关闭', value: 0 },
];

interface Props {
  shake: number;
  onChange: (change: { shake: number }) => void;
}

/** Whether the phone vibrates with each announcement. */
export const ShakeRow = ({ shake, onChange }: Props) => (
  <ListRow label={LABEL}>
    <View style={styles.choices}>
      {choices.map(({ text, value }) => {
        // Strict comparison with 1 and 0: a boolean would leave both buttons unchosen.
        const isChosen = value === shake;
        // With shake at 1 the buttons read 已开启 and 关闭, so the state shows in words and not by
        // colour alone.
        const caption = isChosen ? `已${text}` : text;
        return (
          <Button
            key={value}
            role="radio"
            label={`${LABEL}，${caption}`}
            checked={isChosen}
            onPress={() => onChange({ shake: value })}
            style={styles.choice}
          >
            <Text style={[styles.caption, isChosen && styles.chosen]}>{caption}</Text>
          </Button>
        );
      })}
    </View>
  </ListRow>
);

const styles = StyleSheet.create({
  /** Reaches into the row's padding, so that the row is no higher than its neighbours. */
  choices: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', marginVertical: -s(4) },
  choice: { minWidth: s(68), minHeight: s(44), alignItems: 'flex-end', justifyContent: 'center' },
  caption: { fontSize: s(15), color: colors.faintText },
  chosen: { fontWeight: 'bold', color: colors.primary },
});
