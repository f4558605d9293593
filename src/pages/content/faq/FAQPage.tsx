/*
 * Shows common questions under one tab for each category. The categories load first; only then
 * does `Questions` mount and fetch the rows of the selected tab, by the category's name.
 */
import { useState } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';

import { rowsOf } from '@/api/answers';
import { getQuestion, getQuestionType, type FaqType } from '@/api/universal';
import { imgs } from '@/assets/imgs';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Tabs } from '@/components/Tabs';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';

import { QuestionRow } from './QuestionRow';

/**
 * Stands outside the component so that `useLoad` gets the same function at every render.
 */
const loadCategories = () => rowsOf(getQuestionType());

/** Each tab is as wide as the longest name needs in large type. */
const widthOf = (names: string[]) =>
  names.length * s(16 + 18 * Math.max(0, ...names.map((name) => name.length)));

/** The operator's answers to common questions, by category. */
export function FAQPage() {
  const categories = useLoad(loadCategories);
  return (
    <View style={looks.greyPage}>
      <ImageBackground source={imgs.mine.question_bg} style={styles.top}>
        <MyHeader />
      </ImageBackground>
      <Loaded of={categories}>{(all) => <Questions categories={all} />}</Loaded>
    </View>
  );
}

function Questions({ categories }: { categories: FaqType[] }) {
  const [selected, setSelected] = useState(0);
  // A category without a name keeps its place as '', so that the index of a tab still fits
  // `categories`.
  const names = categories.map(({ name }) => name ?? '');
  // A category shows its first page only.
  const load = () => rowsOf(getQuestion({ type: names[selected] ?? '', pageSize: 10, pageNum: 1 }));
  // The request asks for 10 rows, but no reply can reach a page size of Infinity. `selected` is
  // among the options, so they change with the tab.
  const pages = usePages(load, { pageSize: Infinity, question: selected });
  // Tapping the open tab reloads it, and another tab only changes `selected`. Names of 2 and 4
  // characters make the tabs 2 * s(16 + 18 * 4) = 2 * s(88) wide. A ScrollView grows by default,
  // so the plain View around it keeps the tabs to their own height.
  return (
    <>
      <View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.grow}
        >
          <Tabs
            titles={names}
            selected={selected}
            onSelect={(index) => (index === selected ? pages.reload() : setSelected(index))}
            style={[styles.grow, { width: widthOf(names) }]}
          />
        </ScrollView>
      </View>
      <View style={styles.panel}>
        <PagedList
          pages={pages}
          keyOf={(_, index) => String(index)}
          renderRow={(question) => <QuestionRow {...question} />}
          endText=""
        />
      </View>
    </>
  );
}

/**
 * `grow` is used on the scroll content and on the tabs, so that a few short names still fill the
 * width of the screen.
 */
const styles = StyleSheet.create({
  top: { width: '100%', height: s(190) },
  grow: { flexGrow: 1 },
  panel: {
    flex: 1,
    width: s(343),
    alignSelf: 'center',
    borderTopLeftRadius: s(12),
    borderTopRightRadius: s(12),
    backgroundColor: colors.surface,
  },
});
