/*
 * Draws one entry of the talk as an avatar beside a bubble, with the follow-up questions as links
 * inside the bubble. The side, the avatar and the colours all follow from who speaks. A tapped
 * follow-up goes to `onAsk`, and links in older rows stay usable.
 */
import { StyleSheet, View } from 'react-native';

import type { QuestionAiRecord } from '@/api/universal';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';
import { LINK_COLOUR, RichBlocks } from '../rich/RichBlocks';

import type { BotEntry } from './useBotTalk';

interface Props {
  entry: BotEntry;
  onAsk: (question: QuestionAiRecord) => Promise<void>;
}

/** One row of the conversation: the bot's on the left, the rider's on the right. */
export function TalkRow({ entry: { from, blocks, followUps }, onAsk }: Props) {
  const isBot = from === 'bot';
  // React Native ignores `false` in a style list, so only the rider's row is reversed. The rider's
  // bubble has the primary colour as its ground, which is why its text takes the surface colour.
  return (
    <View style={[styles.row, !isBot && styles.reversed]}>
      <View style={styles.avatar}>
        <Mark
          source={isBot ? imgs.mine.officialUser : imgs.mine.loginavatar}
          width={s(isBot ? 40 : 28)}
        />
      </View>
      <View style={styles.column}>
        {isBot && <Text style={looks.small}>智能助理</Text>}
        <View style={[styles.bubble, !isBot && styles.own]}>
          <RichBlocks blocks={blocks} color={isBot ? colors.text : colors.surface} />
          {followUps.map((question) => (
            <Button
              key={question.id}
              label={question.title}
              onPress={() => onAsk(question)}
              style={styles.followUp}
              textStyle={styles.link}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The avatar's circle is 40 wide: the bot's picture fills it, while the rider's, at 28, sits in
 * the middle with a margin of 6 around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: s(8) },
  reversed: { flexDirection: 'row-reverse' },
  avatar: {
    width: s(40),
    height: s(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(20),
    backgroundColor: colors.surface,
  },
  column: { maxWidth: s(250), gap: s(4) },
  bubble: {
    paddingHorizontal: s(12),
    paddingVertical: s(10),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  own: { backgroundColor: colors.primary },
  followUp: { minHeight: s(40), justifyContent: 'center' },
  link: { fontSize: s(14), color: LINK_COLOUR },
});
