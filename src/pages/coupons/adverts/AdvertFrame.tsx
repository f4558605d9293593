/*
 * Gives the advert pages their common screen: a header above a scroll view that holds an optional
 * top block and the loaded content. The page passes its load state and a function that draws the
 * value, and Loaded decides when to use it. The picture and the rules box are blocks for that
 * function to return, and both draw nothing when they have nothing to show.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/loaded/Loaded';
import type { Loadable } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { SmallPrint } from '../shared/SmallPrint';

interface FrameProps<T> {
  title?: string | null;
  /** Stands above what is loaded, and waits for none of it. */
  top?: ReactNode;
  of: Loadable<T>;
  /**
   * Judges a value that has been loaded, so a page can call an advert empty by its own measure: no
   * id on one, no coupons on another.
   */
  isNone: (value: T) => boolean;
  children: (value: T) => ReactNode;
}

/** The screen around an advert. Each block in it keeps its own distance from the one above. */
export const AdvertFrame = <T,>({ title, top, of, isNone, children }: FrameProps<T>) => (
  <View style={styles.page}>
    <MyHeader title={title ?? ''} style={styles.header} />
    <ScrollView contentContainerStyle={styles.content}>
      {top}
      <Loaded of={of} isNone={isNone} small>
        {children}
      </Loaded>
    </ScrollView>
  </View>
);

interface PictureProps {
  picture?: { uri: string; width: number; height: number };
}

/**
 * With the address taken out, what remains is just width and height, which serves as a style as it
 * is.
 */
export function AdvertPicture({ picture }: PictureProps) {
  if (!picture) return null;
  const { uri, ...size } = picture;
  return <RemoteImage source={uri} style={[styles.picture, size]} contentFit="contain" />;
}

/**
 * With a heading the box stands even without rules text. Without one, missing or empty text leaves
 * out the whole box, so no blank panel remains.
 */
export const RulesBox = ({ html, isHeaded }: { html?: string | null; isHeaded?: boolean }) =>
  html || isHeaded ? (
    <View style={styles.rules}>
      {isHeaded && (
        <Text style={styles.heading} role="heading">
          活动规则
        </Text>
      )}
      <SmallPrint html={html} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  header: { backgroundColor: colors.surface },
  content: { alignItems: 'center', paddingBottom: s(24) },
  picture: { marginTop: s(12), borderRadius: s(10) },
  rules: {
    width: s(345),
    marginTop: s(12),
    padding: s(14),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  heading: { fontSize: s(16), fontWeight: 'bold' },
});
