/*
 * Draws a row of equally wide tabs and marks the one at `selected`. It keeps no state of its own:
 * a press only reports the index, and the mark moves when the caller passes a new `selected`.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { Text } from './Text';
import { colors } from './theme';

interface Props {
  /**
   * Each title is also the React key of its tab, so the titles must differ from one another.
   */
  titles: readonly string[];
  /** Index of the one on view. */
  selected: number;
  /**
   * Also called for the tab that is already chosen.
   */
  onSelect: (index: number) => void | Promise<void>;
  /** Colour of the chosen one's title and line. */
  tint?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to every title, but the chosen one's bold weight and colour come after it and win.
   */
  titleStyle?: StyleProp<TextStyle>;
}

/** The views of one screen, side by side, with a line under the chosen one. */
export const Tabs = ({ titles, selected, onSelect, tint, style, titleStyle }: Props) => (
  <View role="tablist" style={[styles.tabs, style]}>
    {titles.map((title, index) => (
      <Button
        key={title}
        role="tab"
        label={title}
        selected={index === selected}
        onPress={() => onSelect(index)}
        style={styles.tab}
      >
        <Text
          style={[
            styles.title,
            titleStyle,
            index === selected && [styles.selected, { color: tint ?? colors.text }],
          ]}
        >
          {title}
        </Text>
        <View
          style={[styles.line, index === selected && { backgroundColor: tint ?? colors.primary }]}
        />
      </Button>
    ))}
  </View>
);

/**
 * `line` has a size but no colour, so each tab keeps room for it and the titles don't shift when
 * the choice changes.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: s(48), alignItems: 'center', justifyContent: 'center', gap: s(4) },
  title: { fontSize: s(16), color: colors.secondaryText },
  selected: { fontWeight: 'bold' },
  line: { width: s(24), height: s(3), borderRadius: s(2) },
});
