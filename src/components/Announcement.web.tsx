/*
 * Keeps the text in a polite live region, so that a change of it is spoken; without children the
 * text is drawn unseen.
 */
import { StyleSheet, View } from 'react-native';

import type { AnnouncementProps } from './Announcement';
import { Text } from './Text';

/** Browsers speak what changes within it. */
export const Announcement = ({ text, children, style }: AnnouncementProps) => (
  <View aria-live="polite" style={children ? style : styles.unseen}>
    {children || <Text>{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
