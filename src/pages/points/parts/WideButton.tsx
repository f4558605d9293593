import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { looks } from './looks';

interface Props extends ComponentProps<typeof UIButton> {
  /** It looks disabled, but its tap tells why. */
  isGrey?: boolean;
  /** It shares a row with others. */
  fills?: boolean;
}

/** A button as wide as there is room. */
export const WideButton = ({ isGrey, fills, containerStyle, ...props }: Props) => (
  <UIButton
    {...props}
    containerStyle={[styles.box, fills && looks.fill, isGrey && looks.grey, containerStyle]}
    titleStyle={styles.title}
  />
);

const styles = StyleSheet.create({
  box: { width: 'auto', height: s(44), alignSelf: 'stretch', paddingHorizontal: s(8) },
  title: { fontSize: s(16) },
});
