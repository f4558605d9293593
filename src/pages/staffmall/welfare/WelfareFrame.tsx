import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Gradient } from '@/components/Gradient';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { PALE_RED, looks } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

type Props = ComponentProps<typeof MyHeader> & { children: ReactNode };

/** The ground and the header of the screens behind the welfare page. */
export const WelfareFrame = ({ children, ...header }: Props) => (
  <View style={looks.fill}>
    <Image source={imgs.staffActivie.detail_bg} style={welfareLooks.ground} resizeMode="stretch" />
    <MyHeader {...header} />
    {children}
  </View>
);

export const welfareLooks = StyleSheet.create({
  /** A picture behind all that its holder shows. */
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  body: { gap: s(14), padding: s(15) },
  heading: { fontSize: s(20), fontWeight: 'bold', textAlign: 'center' },
  note: { ...looks.note, textAlign: 'center' },
});

/** Bold words over a band that reaches a little past their ends. */
export const HighlightLabel = ({ text }: { text: string | undefined }) =>
  !!text && (
    <View style={styles.label}>
      <View style={styles.band}>
        <Gradient from="#EE8086" to={PALE_RED} />
      </View>
      <Text style={[looks.title, styles.text]}>{text}</Text>
    </View>
  );

const styles = StyleSheet.create({
  label: { alignSelf: 'center' },
  band: { position: 'absolute', bottom: 0, width: '100%', height: s(8) },
  text: { paddingHorizontal: s(6), textAlign: 'center' },
});
