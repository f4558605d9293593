/*
 * Gives its children a scrolling body with common spacing, and shares the styles of the boxes,
 * photo rows and buttons placed in it. A tap on a button works while the keyboard is open, instead
 * of only closing it.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** The side of a photo's tile. */
export const PHOTO = 104;

/** The white, scrolling body of the forms and of a feedback's detail. */
export function SheetBody({ children }: PropsWithChildren) {
  // The inset is added to the fixed space, which keeps the last button clear of the system's bar.
  // The resulting `paddingBottom` takes precedence over the general `padding` of `sheet.content`.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      contentContainerStyle={[sheet.content, { paddingBottom: bottom + s(24) }]}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {children}
    </ScrollView>
  );
}

export const sheet = StyleSheet.create({
  content: { gap: s(12), padding: s(12) },
  box: { gap: s(8), padding: s(12), borderRadius: s(8), backgroundColor: colors.background },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: s(6) },
  button: { alignSelf: 'center', marginTop: s(8) },
});
