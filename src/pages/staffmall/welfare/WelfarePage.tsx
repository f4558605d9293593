import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { MyHeader } from '@/components/MyHeader';
import { looks } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

type Props = ComponentProps<typeof MyHeader> & { children: ReactNode };

/** The ground and the header of the screens behind the welfare page. */
export const WelfarePage = ({ children, ...header }: Props) => (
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
