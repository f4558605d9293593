/*
 * Draws two sample chat messages inside a FontIncrement that carries the increment it is given. It
 * keeps no state, so a new increment from the parent redraws the sample before anything has been
 * stored.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { FontIncrement } from '@/components/FontIncrement';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/**
 * Each text is also the React key of its row, so no two may be equal.
 */
const messages = [
  '拖动下面滑块，可以设置字体大小',
  '设置后，会改变聊天中的字体大小，如果在使用过程中存在问题或意见，可以使用反馈给澈港公交',
];

/** How a chat looks with this increment, whatever the app's own is. */
export const FontPreview = ({ increment }: { increment: number }) => (
  <FontIncrement value={increment}>
    <View style={styles.chat}>
      {messages.map((message) => (
        <View key={message} style={styles.message}>
          <Image source={imgs.mine.loginavatar_new} style={styles.avatar} />
          <Text style={styles.bubble}>{message}</Text>
        </View>
      ))}
    </View>
  </FontIncrement>
);

/**
 * flexShrink lets the long second message wrap beside the avatar instead of running past the row.
 */
const styles = StyleSheet.create({
  chat: { flex: 1, gap: s(20), padding: s(16) },
  message: { flexDirection: 'row', gap: s(10) },
  avatar: { width: s(42), height: s(42), borderRadius: s(21) },
  bubble: {
    flexShrink: 1,
    alignSelf: 'flex-start',
    paddingHorizontal: s(14),
    paddingVertical: s(11),
    borderRadius: s(12),
    borderTopLeftRadius: s(2),
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: s(22),
    backgroundColor: colors.surface,
  },
});
