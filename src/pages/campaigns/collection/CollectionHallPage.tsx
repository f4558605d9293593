import { StyleSheet, View } from 'react-native';

import type { HonourCard } from '@/api/missionRecords';
import { isUserLogin } from '@/app/session';
import { useReturn } from '@/app/useReturn';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { colors } from '@/components/theme';

import { HonourCardRow } from './HonourCardRow';
import { loadCards } from './honourCards';

const keyOf = (_: HonourCard, at: number) => String(at);
const renderRow = (card: HonourCard) => <HonourCardRow card={card} now={Date.now()} />;

/** The operator's honour cards: those that the rider has, and the way to the others. */
export function CollectionHallPage() {
  const pages = usePages(loadCards, { pageSize: Infinity });
  // A guest's call would open the login page that they have just left.
  useReturn(() => void isUserLogin().then((isIn) => (isIn ? pages.reload() : undefined)));
  return (
    <View style={styles.page}>
      <MyHeader title="数字典藏馆" />
      <PagedList pages={pages} keyOf={keyOf} renderRow={renderRow} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
