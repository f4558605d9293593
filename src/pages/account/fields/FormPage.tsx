import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { screenSize } from '@/platform/screenSize';
import { s } from '@/utils/scaleSize';

interface Props {
  title: string;
  children: ReactNode;
  /** Stands at the bottom of the screen. */
  footer?: ReactNode;
}

/** The picture is as wide as the screen. */
const CITY_HEIGHT = (screenSize.width / 375) * 230;

/** The screen around every account form: the city at its top, under it the form. */
export const FormPage = ({ title, children, footer }: Props) => (
  <ScrollView
    style={styles.page}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
  >
    <Image source={imgs.loginreg.topheader} style={styles.city} alt="" />
    <MyHeader />
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <View style={styles.form}>{children}</View>
    <View style={styles.footer}>{footer}</View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { flexGrow: 1, paddingBottom: s(16) },
  city: { position: 'absolute', top: 0, width: screenSize.width, height: CITY_HEIGHT },
  title: { marginTop: s(8), marginLeft: s(24), fontSize: s(24), fontWeight: 'bold' },
  form: { flexGrow: 1, marginTop: s(88), paddingHorizontal: s(24) },
  footer: { paddingTop: s(12), paddingHorizontal: s(24) },
});
