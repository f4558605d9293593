/*
 * Provides the parts of a passenger row: the name above the ID number, and a pressable row with a
 * tick mark that can wrap them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { look } from './look';
import { placeholders } from './placeholders';

interface Person {
  name: string;
  /** As it is to be shown. */
  idCard?: string | null;
}

/**
 * A missing name and a missing ID number get the same placeholder. The number is printed as given,
 * so any masking has to happen beforehand.
 */
export const PersonLines = ({ name, idCard }: Person) => (
  <View style={styles.lines}>
    <Text style={look.title}>{name || placeholders.person}</Text>
    <Text style={look.detail}>{`身份证 ${idCard || placeholders.person}`}</Text>
  </View>
);

interface TickProps {
  label: string;
  /**
   * Picks the tick picture and is also passed on to the Button.
   */
  checked: boolean;
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A whole row that ticks a passenger, or all of them. */
export const TickRow = ({ children, ...props }: TickProps) => (
  <Button {...props} role="checkbox" style={[styles.row, props.disabled && look.dimmed]}>
    <Mark source={props.checked ? imgs.aiBus.ticked : imgs.aiBus.unticked} width={s(24)} />
    {children}
  </Button>
);

/**
 * The lines take the width that the mark leaves over.
 */
const styles = StyleSheet.create({
  lines: { flex: 1, gap: s(4), paddingVertical: s(6) },
  row: { minHeight: s(44), flexDirection: 'row', alignItems: 'center', gap: s(12) },
});
