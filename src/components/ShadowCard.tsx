/*
 * Lays its children on a surface 40 narrower than the screen and gives it a shadow in the form the
 * platform takes: `elevation` on Android, a `boxShadow` string elsewhere. The caller's `style`
 * comes last in the list, so it can override width, colour, corners and shadow.
 */
import type { PropsWithChildren } from 'react';
import {
  Platform,
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { screenSize } from '@/platform/screenSize';

import { colors } from './theme';

interface Props {
  elevation?: number;
  /** How dark the shadow is. Android decides that itself. */
  opacity?: number;
  cornerRadius?: number;
  backgroundColor?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
}

const SIDE_MARGINS = 40;

/** A card that seems to float. */
export function ShadowCard({
  elevation = 3,
  opacity = 0.1,
  cornerRadius = 0,
  backgroundColor = colors.surface,
  onLayout,
  style,
  children,
}: PropsWithChildren<Props>) {
  // With the defaults, platforms other than Android get `0 3px 3px rgba(0, 0, 0, 0.1)`.
  const shadow = Platform.select<ViewStyle>({
    android: { elevation },
    default: { boxShadow: `0 ${elevation}px ${elevation}px rgba(0, 0, 0, ${opacity})` },
  });
  const width = screenSize.width - SIDE_MARGINS;
  return (
    <View
      onLayout={onLayout}
      style={[{ width, backgroundColor, borderRadius: cornerRadius }, shadow, style]}
    >
      {children}
    </View>
  );
}
