/*
 * Gives UIButton a larger title. The style follows the spread props, so a caller's own titleStyle
 * has no effect.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

export const LargeButton = (props: ComponentProps<typeof UIButton>) => (
  <UIButton {...props} titleStyle={styles.title} />
);

const styles = StyleSheet.create({ title: { fontSize: s(22) } });
