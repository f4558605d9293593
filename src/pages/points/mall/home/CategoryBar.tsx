/*
 * Draws a strip of category tabs that scrolls sideways, with a tab for all goods put before the
 * given ones. It holds no state: the chosen code comes in as a prop and a tap only hands a code to
 * `onChoose`, so the mark moves once the parent passes that code back.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MallCategory } from '@/api/mallRecords';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  categories: MallCategory[];
  /** The empty code stands for all goods. */
  chosen: string;
  onChoose: (categoryCode: string) => void;
}

/**
 * Its code is used as a key beside those of the given categories, so none of them may carry the
 * same code: two tabs would then share a key and be marked together.
 */
const ALL: MallCategory = { categoryCode: '', categoryName: '全部' };

export const CategoryBar = ({ categories, chosen, onChoose }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false}>
    <View role="tablist" style={styles.tabs}>
      {[ALL, ...categories].map(({ categoryCode, categoryName }) => {
        // Decides the text style, the line below and what a screen reader is told. A tap on the
        // chosen tab is still reported, and the parent decides what that means.
        const isChosen = categoryCode === chosen;
        return (
          <Button
            key={categoryCode}
            role="tab"
            label={categoryName}
            selected={isChosen}
            onPress={() => onChoose(categoryCode)}
            style={styles.tab}
          >
            <Text style={isChosen ? styles.chosen : styles.name}>{categoryName}</Text>
            {isChosen && <View style={styles.line} />}
          </Button>
        );
      })}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', paddingHorizontal: s(4) },
  tab: { height: s(48), paddingHorizontal: s(14), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: s(12), color: colors.secondaryText },
  chosen: { fontSize: s(15), fontWeight: 'bold' },
  line: {
    position: 'absolute',
    bottom: s(5),
    width: s(18),
    height: s(3),
    borderRadius: s(2),
    backgroundColor: colors.primary,
  },
});
