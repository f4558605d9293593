/*
 * Shows the conversation with the question bot, below a header with a button for the hotlines.
 * `useBotTalk` owns the entries, and its `ask` goes both to the opening questions and to the
 * follow-ups in each row, so a tap in either place extends the same talk. The newest answer also
 * goes to Announcement as plain text.
 */
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { imgs } from '@/assets/imgs';
import { Announcement } from '@/components/Announcement';
import { Button } from '@/components/Button';
import { HotlineModal } from '@/components/HotlineModal';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';
import { useScrollToEnd } from '../useScrollToEnd';

import { Guesses } from './Guesses';
import { TalkRow } from './TalkRow';
import { useBotTalk } from './useBotTalk';

/** The bot that answers tapped questions, and the hotlines. */
export function CustomerServicePage() {
  const { entries, spoken, ask } = useBotTalk();
  const [showsHotlines, setShowsHotlines] = useState(false);
  const [area, scrollToEnd] = useScrollToEnd();
  const { bottom } = useSafeAreaInsets();

  // The welcome is entry one, so the page opens at its top and scrolls only once something has
  // been asked. Opening the hotlines keeps the same `entries` array and therefore doesn't scroll.
  // `scrollToEnd` has to keep its identity between renders, or each render would scroll.
  useEffect(() => {
    if (entries.length > 1) scrollToEnd();
  }, [entries, scrollToEnd]);

  // The index can serve as a row's key because entries are only ever appended, never moved or
  // removed.
  return (
    <View style={looks.greyPage}>
      <MyHeader title="客服" />
      <View style={styles.head}>
        <Text style={styles.title}>智能助理</Text>
        <Button label="电话客服" onPress={() => setShowsHotlines(true)} style={styles.hotline}>
          <Image source={imgs.mine.kfzx_icon} tintColor={colors.surface} style={styles.headset} />
          <Text style={styles.hotlineText}>电话客服</Text>
        </Button>
      </View>
      <ScrollView
        ref={area}
        contentContainerStyle={[styles.talk, { paddingBottom: bottom + s(24) }]}
      >
        <Guesses onAsk={ask} />
        {entries.map((entry, index) => (
          <TalkRow key={index} entry={entry} onAsk={ask} />
        ))}
      </ScrollView>
      <Announcement text={spoken} />
      <HotlineModal
        title="电话客服"
        modalVisible={showsHotlines}
        closeFun={() => setShowsHotlines(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: s(15),
    paddingBottom: s(12),
  },
  title: { flex: 1, fontSize: s(22), fontWeight: 'bold' },
  hotline: {
    minHeight: s(40),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(6),
    paddingHorizontal: s(14),
    borderRadius: s(20),
    backgroundColor: colors.primary,
  },
  headset: { width: s(18), height: s(18) },
  hotlineText: { fontSize: s(14), color: colors.surface },
  talk: { gap: s(16), paddingHorizontal: s(15) },
});
