/*
 * Draws a titled list that starts with its first rows and a button that opens or folds the rest.
 * Whether it is open is the component's own state, so a remount folds it again.
 */
import { useState, type ReactElement } from 'react';
import { Image, StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props<Row> {
  title?: string;
  rows: readonly Row[];
  /**
   * Handed straight to `map`, so the element must bring its own `key`. The index is the same
   * folded or open, as the cut starts at the first row.
   */
  renderRow: (row: Row, index: number) => ReactElement;
}

/**
 * Of 8 rows, 5 stand there at first and all 8 after a press.
 */
const SHOWN = 5;

/** The first rows, until the rider wants to see all. */
export function ExpandableGroup<Row>({ title, rows, renderRow }: Props<Row>) {
  const [isOpen, setIsOpen] = useState(false);
  const label = isOpen ? '收起' : '查看更多';
  return (
    <ListGroup title={title}>
      {(isOpen ? rows : rows.slice(0, SHOWN)).map(renderRow)}
      <Button label={label} onPress={() => setIsOpen(!isOpen)} style={styles.toggle}>
        <Text style={styles.text}>{label}</Text>
        <Image source={isOpen ? imgs.home.up : imgs.home.down} style={styles.arrow} />
      </Button>
    </ListGroup>
  );
}

const styles = StyleSheet.create({
  toggle: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(6),
    backgroundColor: colors.surface,
  },
  text: { color: colors.secondaryText },
  arrow: { width: s(12), height: s(12) },
});
