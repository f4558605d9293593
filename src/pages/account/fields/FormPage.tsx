import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { imgs } from '@/assets/imgs';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  title: string;
  /** Stand level with the foot of the city, above the form. */
  tabs?: ReactNode;
  children: ReactNode;
  /** Stands at the bottom of the screen. */
  footer?: ReactNode;
}

/** The screen around every account form: the city at its top, under it the form. */
export function FormPage({ title, tabs, children, footer }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      <View style={[styles.sky, { height: top }]} />
      <Image source={imgs.loginreg.topheader} style={[styles.city, { top }]} resizeMode="stretch" />
      <MyHeader />
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      <View style={[styles.form, !tabs && styles.belowCity]}>
        {tabs}
        {children}
      </View>
      <View style={styles.footer}>{footer}</View>
    </ScrollView>
  );
}

/** As wide as the button that ends the form. */
const column = { width: s(327), alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { paddingBottom: s(4), flexGrow: 1 },
  /** Goes on with the picture's upper edge behind the status bar. */
  sky: { position: 'absolute', top: 0, width: '100%', backgroundColor: '#fbe3e3' },
  city: { position: 'absolute', width: '100%', height: s(230) },
  title: { ...column, marginTop: s(8), fontSize: s(24), fontWeight: 'bold' },
  form: { ...column, flexGrow: 1, marginTop: s(88) },
  belowCity: { paddingTop: s(24) },
  footer: { paddingHorizontal: s(24) },
});
