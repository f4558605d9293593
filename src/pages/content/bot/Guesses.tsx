/*
 * Shows the panel of top questions with a button that turns to the next page. The questions and
 * their load state come from `useGuesses`, apart from the conversation; a tapped question leaves
 * through `onAsk`.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { QuestionAiRecord } from '@/api/universal';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Loaded } from '@/components/loaded/Loaded';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';

import { useGuesses } from './useBotTalk';

interface Props {
  onAsk: (question: QuestionAiRecord) => Promise<void>;
}

/** The questions that a talk begins with. */
export function Guesses({ onAsk }: Props) {
  // The whole result goes to Loaded, which takes the load state from it, while the button in the
  // head uses `next`.
  const guesses = useGuesses();
  // The value is a page, not a list: one without `records` draws no rows. The picture comes first
  // so that the head and the rows are drawn over it.
  return (
    <View style={styles.panel}>
      <Image source={imgs.home.customer_service_bg} style={styles.ground} />
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          猜你想问
        </Text>
        <Button label="换一换" onPress={guesses.next} style={styles.next}>
          <Mark source={imgs.home.refreshIcon} width={s(16)} />
          <Text style={looks.headerText}>换一换</Text>
        </Button>
      </View>
      <Loaded of={guesses} small none={null}>
        {({ records }) =>
          records?.map((question) => (
            <Button
              key={question.id}
              label={question.title}
              onPress={() => onAsk(question)}
              style={styles.row}
            >
              <Text style={styles.question}>{question.title}</Text>
              <Mark source={imgs.mine.right_jt} width={s(14)} />
            </Button>
          ))
        }
      </Loaded>
    </View>
  );
}

/**
 * `ground` is absolute, so it adds nothing to the panel's height, and `overflow` cuts it off at
 * the rounded corners when the rows need less than its 230.
 */
const styles = StyleSheet.create({
  panel: { borderRadius: s(14), overflow: 'hidden', backgroundColor: colors.surface },
  ground: { position: 'absolute', width: '100%', height: s(230) },
  head: { height: s(46), flexDirection: 'row', alignItems: 'center', paddingLeft: s(16) },
  title: { flex: 1, fontSize: s(16), fontWeight: 'bold' },
  next: {
    height: s(46),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    marginRight: s(62),
  },
  row: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: s(16),
    paddingVertical: s(6),
  },
  question: { flex: 1, fontSize: s(14) },
});
