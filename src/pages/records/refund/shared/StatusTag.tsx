/*
 * Shows a refund status as a rounded tag whose word and colours all come from the status itself.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import type { RefundStatus } from './refundStatuses';

export const StatusTag = ({ status: { word, colour, ground } }: { status: RefundStatus }) => (
  <Text style={[styles.tag, { color: colour, backgroundColor: ground }]}>{word}</Text>
);

/**
 * Hidden overflow makes the background of a text follow its rounded corners on iOS.
 */
const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: s(10),
    paddingVertical: s(3),
    borderRadius: s(11),
    overflow: 'hidden',
    fontSize: s(12),
    fontWeight: 'bold',
  },
});
