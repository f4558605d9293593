import { createContext, useContext, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Address of the picture that the rider's skin puts behind the cards of a page. */
export const CardPicture = createContext<string | undefined>(undefined);

interface Props {
  /** Heads the card: the mark of who made the code, else a title. */
  logo?: ImageSourcePropType;
  title?: string;
  titleColour?: string;
  /** At the right of the title. */
  action?: ReactNode;
  children?: ReactNode;
}

/** The card that holds a ride code, or what still stands between the rider and it. */
export function CodeCard({ logo, title, titleColour = colors.text, ...props }: Props) {
  const picture = useContext(CardPicture);
  return (
    <View style={styles.card}>
      {!!picture && <RemoteImage source={picture} style={StyleSheet.absoluteFill} />}
      <View style={styles.head}>
        {!!logo && <Image source={logo} style={styles.logo} />}
        {!!title && (
          <Text style={[styles.title, { color: titleColour }]} role="heading">
            {title}
          </Text>
        )}
        {!!props.action && <View style={styles.action}>{props.action}</View>}
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: s(343),
    minHeight: s(361),
    alignItems: 'center',
    borderRadius: s(16),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  head: {
    alignSelf: 'stretch',
    minHeight: s(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: s(8),
  },
  logo: { width: s(134), height: s(40) },
  title: { fontSize: s(18), fontWeight: 'bold' },
  action: { position: 'absolute', top: s(8), right: s(8) },
});
