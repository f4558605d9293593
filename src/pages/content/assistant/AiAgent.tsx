/*
 * Draws the chat: a welcome, the messages in order and a bar for questions. A question goes from
 * the bar to the `Conversation`, whose state comes back through `useObserved` as the messages to
 * draw and the text for the announcement. The view keeps no messages of its own.
 */
import { useEffect, useState } from 'react';
import { ImageBackground, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { useReturn } from '@/app/useReturn';
import { imgs } from '@/assets/imgs';
import { Announcement } from '@/components/Announcement';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { OS } from '@/platform/os';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';
import { useScrollToEnd } from '../useScrollToEnd';

import { Conversation } from './Conversation';
import { MessageView } from './MessageView';
import { QuestionBar } from './QuestionBar';
import { Welcome } from './Welcome';

/** The chat with the travel assistant. It needs no login, and ends with the screen. */
export function AiAgent() {
  // The initializer function makes one conversation per mounted screen; a plain `new
  // Conversation()` argument would build another on each render.
  const [conversation] = useState(() => new Conversation());
  const { messages, spoken } = useObserved(conversation);
  const [area, scrollToEnd] = useScrollToEnd();
  // `Conversation` replaces the array whenever it adds or removes a message, so this runs for each
  // such change and once after mounting. A change of `spoken` alone doesn't scroll.
  useEffect(scrollToEnd, [messages, scrollToEnd]);
  useReturn(scrollToEnd);

  return (
    <KeyboardAvoidingView behavior="padding" enabled={OS === 'ios'} style={styles.fill}>
      <MyHeader title={<Title />} />
      <ImageBackground source={imgs.aiAgent.chatbg} style={styles.fill} imageStyle={styles.ground}>
        <ScrollView
          ref={area}
          contentContainerStyle={styles.talk}
          keyboardShouldPersistTaps="handled"
        >
          <Welcome />
          {messages.map((message) => (
            <MessageView key={message.id} message={message} />
          ))}
        </ScrollView>
        <QuestionBar
          onSend={(question) => void conversation.sendMessage(question)}
          onFocusChange={scrollToEnd}
        />
      </ImageBackground>
      <Announcement text={spoken} />
    </KeyboardAvoidingView>
  );
}

/**
 * Passed to the header as an element, since a plain string could not hold the logo and the small
 * mark. The heading role covers the name alone.
 */
const Title = () => (
  <View style={styles.title}>
    <Mark source={imgs.aiAgent.logo2} width={s(24)} />
    <Text style={styles.name} role="heading" numberOfLines={2}>
      澄屹Gpt 出行智能体
    </Text>
    <Text style={[looks.small, styles.mark]}>(公测)</Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { width: '100%', height: '100%' },
  talk: { gap: s(12), padding: s(15) },
  title: {
    flex: 1,
    flexDirection: 'row',
    // In large type the mark stands below the name.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: s(6),
    paddingVertical: s(4),
  },
  mark: { flexShrink: 0 },
  name: { flexShrink: 1, fontSize: s(16), fontWeight: 'bold' },
});
