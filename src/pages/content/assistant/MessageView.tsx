/*
 * Draws one chat message according to its kind: a card on its own, anything else in a bubble.
 * Questions sit at the right in the primary colour, replies and the waiting mark at the left.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { RichBlocks } from '../rich/RichBlocks';

import { AnswerCard } from './AnswerCard';
import type { ChatMessage } from './Conversation';

const DOT_MS = 500;
const THINKING = '小澄屹正在努力思考中';

/**
 * `Conversation` copies the list but keeps the message objects, so `memo` spares the older
 * messages a new render when one is added.
 */
export const MessageView = memo(function MessageView({ message }: { message: ChatMessage }) {
  if (message.kind === 'card') return <AnswerCard {...message.card} />;
  return (
    <View style={[styles.bubble, message.kind === 'question' && styles.own]}>
      {message.kind === 'question' && (
        <Text style={[styles.text, styles.ownText]}>{message.text}</Text>
      )}
      {message.kind === 'text' && <RichBlocks blocks={message.blocks} />}
      {message.kind === 'waiting' && <Thinking />}
    </View>
  );
});

/** The dots have their room from the start, and screen readers pass them by. */
function Thinking() {
  // Starts full and goes on with 0, 1, 2, 3, as (3 + 1) % 4 is 0.
  const [dots, setDots] = useState(3);
  useEffect(() => {
    // The effect runs once, so the count must come from the updater's argument; `dots` would stay
    // 3 in this closure.
    const timer = setInterval(() => setDots((count) => (count + 1) % 4), DOT_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.thinking}>
      <Text style={styles.text}>{THINKING}</Text>
      <View aria-hidden style={styles.dots}>
        <Text style={styles.text}>{'.'.repeat(dots)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: s(262),
    paddingHorizontal: s(12),
    paddingVertical: s(10),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  own: { alignSelf: 'flex-end', backgroundColor: colors.primary },
  text: { flexShrink: 1, fontSize: s(14), lineHeight: s(22) },
  ownText: { color: colors.surface },
  thinking: { flexDirection: 'row' },
  dots: { width: s(20) },
});
