/*
 * Draws one common question as a button above a dashed line, and opens its answer as an article.
 * The answer came along with the question, so a tap passes it on without another request here.
 */
import { StyleSheet, View } from 'react-native';

import type { FaqQuestion } from '@/api/universal';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { openArticle } from '../article/openArticle';

/**
 * The list spreads a question into the props, so the props object is the question itself.
 */
export function QuestionRow(question: FaqQuestion) {
  const title = question.title ?? '';
  // A question brings no time here, so '' is passed, and a missing answer opens as an empty
  // article.
  const open = () => openArticle(title, { title, time: '', content: question.content ?? '' });
  return (
    <View style={styles.place}>
      <Button label={title} onPress={open} style={styles.row}>
        <Mark source={imgs.mine.question_icon} width={s(20)} />
        <Text style={styles.title}>{title}</Text>
        <Mark source={imgs.mine.right_jt} width={s(14)} />
      </Button>
      <View style={styles.rule}>
        <View style={styles.dashes} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: s(16) },
  row: {
    minHeight: s(58),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    paddingVertical: s(8),
  },
  title: { flex: 1, fontSize: s(14) },
  /** Phones dash only a whole frame: one edge of it shows. */
  rule: { height: 1, overflow: 'hidden' },
  dashes: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: '#dddddd' },
});
