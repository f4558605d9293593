/*
 * Lists the honour cards in one go, and loads them again through `pages.reload` when `useReload`
 * asks for it.
 */
import { StyleSheet, View } from 'react-native';

import type { HonourCard } from '@/api/missionRecords';
import { useReload } from '@/app/useReload';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { colors } from '@/components/theme';

import { HonourCardRow } from './HonourCardRow';
import { loadCards } from './honourCards';

/**
 * The place in the list is the key, which stays unique even if two cards are alike.
 */
const keyOf = (_: HonourCard, at: number) => String(at);
const renderRow = (card: HonourCard) => <HonourCardRow card={card} now={Date.now()} />;

/** The operator's honour cards: those that the rider has, and the way to the others. */
export function CollectionHallPage() {
  // `loadCards` takes no page and gives all cards at once. No answer can be as long as `Infinity`,
  // so none can pass for a full page.
  const pages = usePages(loadCards, { pageSize: Infinity });
  useReload(pages.reload, { needsLogin: true });
  return (
    <View style={styles.page}>
      <MyHeader title="数字典藏馆" />
      <PagedList pages={pages} keyOf={keyOf} renderRow={renderRow} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
