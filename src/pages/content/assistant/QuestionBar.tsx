/*
 * Offers ready-made questions and a text field, and hands the chosen or typed question to
 * `onSend`. The only state is the typed text; all three ways of sending pass through `send`, which
 * also empties the field. Focus and blur are both reported through the same callback.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/Button';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/**
 * Each text is key, label and question at once, so no two may be equal.
 */
const QUICK_QUESTIONS = ['从澈港东站到市民广场怎么走', '我要充值', '800路车到哪了'];

interface Props {
  onSend: (question: string) => void;
  /** The keyboard comes or goes. */
  onFocusChange: () => void;
}

export function QuestionBar({ onSend, onFocusChange }: Props) {
  const [typed, setTyped] = useState('');
  const { bottom } = useSafeAreaInsets();
  // Spaces alone count as empty and disable the button. The keyboard's send key has no such check;
  // `Conversation.sendMessage` drops a blank question itself.
  const isEmpty = !typed.trim();
  // The question comes as an argument, so emptying the field first doesn't lose it. A quick
  // question also discards what was typed.
  const send = (question: string) => {
    setTyped('');
    onSend(question);
  };
  // With "handled", a tap on a quick question works while the keyboard is open, instead of only
  // closing it. The bar adds the bottom inset to its own padding to stay clear of the screen's
  // edge.
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {QUICK_QUESTIONS.map((question) => (
          <Button
            key={question}
            label={question}
            onPress={() => send(question)}
            style={styles.chip}
            textStyle={styles.chipText}
          />
        ))}
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom + s(8) }]}>
        <TextField
          label="有什么需要问我的吗~"
          value={typed}
          onChangeText={setTyped}
          onFocus={onFocusChange}
          onBlur={onFocusChange}
          onSubmitEditing={() => send(typed)}
          enterKeyHint="send"
          style={styles.field}
        />
        <Button
          label="发送"
          disabled={isEmpty}
          onPress={() => send(typed)}
          style={[styles.send, isEmpty && styles.idle]}
          textStyle={styles.sendText}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { gap: s(8), paddingHorizontal: s(15), paddingVertical: s(8) },
  chip: {
    minHeight: s(36),
    justifyContent: 'center',
    paddingHorizontal: s(12),
    borderRadius: s(18),
    backgroundColor: colors.surface,
  },
  chipText: { fontSize: s(13) },
  bar: {
    flexDirection: 'row',
    gap: s(8),
    paddingHorizontal: s(15),
    paddingTop: s(8),
    backgroundColor: colors.surface,
  },
  field: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: s(16),
    borderRadius: s(22),
    fontSize: s(15),
    backgroundColor: colors.background,
  },
  send: {
    justifyContent: 'center',
    paddingHorizontal: s(18),
    borderRadius: s(22),
    backgroundColor: colors.primary,
  },
  idle: { backgroundColor: colors.placeholder },
  sendText: { fontSize: s(15), color: colors.surface },
});
