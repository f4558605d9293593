/*
 * A small label that tells in words and colour whether a line has been signed in on.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

import { dayScreenSize as s } from '../dayScreenSize';

/**
 * Not signed in is the base style; the signed one follows it and replaces its border, text and
 * background colours.
 */
export const SignInChip = ({ isSigned }: { isSigned: boolean }) => (
  <Text style={[styles.chip, isSigned && styles.signed]}>{isSigned ? '已签到' : '未签到'}</Text>
);

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: s(8),
    paddingVertical: s(2),
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(4),
    fontSize: s(12),
    color: colors.primary,
    backgroundColor: colors.surface,
  },
  signed: { borderColor: '#E5E5E5', color: '#666666', backgroundColor: '#E5E5E5' },
});
