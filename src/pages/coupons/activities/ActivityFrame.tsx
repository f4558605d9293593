/*
 * Lays out an activity: a fixed header over either an empty view or a scrolling column of blocks.
 * The picture and rules blocks return null when they have nothing to draw, so pages can pass on
 * missing values without checking them first.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { EmptyView } from '@/components/EmptyView';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { RulesText } from '../shared/RulesText';

interface FrameProps {
  title?: string | null;
  /** There is nothing to show, and nothing on its way. */
  isEmpty?: boolean;
  /**
   * Not drawn while isEmpty is set, since the empty view takes the place of the whole scroll area.
   */
  children: ReactNode;
}

/** The screen around an activity. Each block in it keeps its own distance from the one above. */
export const ActivityFrame = (props: FrameProps) => (
  <View style={styles.page}>
    <MyHeader title={props.title ?? ''} style={styles.header} />
    {props.isEmpty ? (
      <EmptyView />
    ) : (
      <ScrollView contentContainerStyle={styles.content}>{props.children}</ScrollView>
    )}
  </View>
);

interface PictureProps {
  picture?: { uri: string; width: number; height: number };
}

export function ActivityPicture({ picture }: PictureProps) {
  if (!picture) return null;
  // What remains after uri is just width and height, which go into the style as they are. The
  // caller must therefore have scaled them already.
  const { uri, ...size } = picture;
  return <RemoteImage source={uri} style={[styles.picture, size]} contentFit="contain" />;
}

/**
 * A headed box appears even without rules, with the heading alone to show for it. An unheaded one
 * disappears when html is null or empty, so no blank card is left in the column.
 */
export const RulesBox = ({ html, isHeaded }: { html?: string | null; isHeaded?: boolean }) =>
  html || isHeaded ? (
    <View style={styles.rules}>
      {isHeaded && (
        <Text style={styles.heading} role="heading">
          活动规则
        </Text>
      )}
      <RulesText html={html} />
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
