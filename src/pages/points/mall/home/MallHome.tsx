/*
 * Holds the chosen category and lets it drive a paged list of goods. A tap in the category bar
 * changes that state, the new category goes to the paging hook as its question, and the loader
 * asks the mall's own calls for the pages. The categories are loaded apart from the goods and
 * start as an empty list, so the bar can be drawn before they have come.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pageRows, rowsOf } from '@/api/answers';
import type { MallGoods } from '@/api/mallRecords';
import { EmptyView } from '@/components/EmptyView';
import { useExtra } from '@/components/loaded/useExtra';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { openIn, type Mall } from '../Mall';
import { ClosableBanner } from '../../parts/ClosableBanner';
import { looks } from '../../parts/looks';
import { HeaderLink } from '../../parts/TextLink';

import { AccountRows } from './AccountRows';
import { CategoryBar } from './CategoryBar';
import { GoodsTile } from './GoodsTile';

/**
 * Used in the request, in reading the answer and by the paging hook. The three must agree on how
 * long a full page is.
 */
const PAGE_SIZE = 10;

/**
 * Asks for one page of a category and turns the answer into rows. A falsy category is sent as
 * null.
 */
function loadGoods({ calls }: Mall, category: string, page: number) {
  const query = { categoryCode: category || null, isRecommend: null };
  const answer = calls.goodsList({ ...query, page: { size: PAGE_SIZE, current: page } });
  return pageRows(answer, { page, pageSize: PAGE_SIZE });
}

const keyOf = ({ goodsId }: MallGoods) => String(goodsId);

interface Props {
  mall: Mall;
  /** Tiles without the veil and the sales note. */
  plainTiles?: boolean;
}

/** A mall's front page: its goods by category. */
export function MallHome({ mall, plainTiles }: Props) {
  const [category, setCategory] = useState('');
  // Stays the same function until the mall changes, so a render alone doesn't hand the hook a new
  // loader.
  const askCategories = useCallback(() => rowsOf(mall.calls.categories()), [mall]);
  const [categories] = useExtra(askCategories, []);
  const pages = usePages((page) => loadGoods(mall, category, page), {
    pageSize: PAGE_SIZE,
    question: category,
  });

  // Kept between renders for the same reason: a new category alone doesn't give the list another
  // row renderer.
  const renderTile = useCallback(
    (goods: MallGoods) => <GoodsTile mall={mall} goods={goods} isPlain={plainTiles} />,
    [mall, plainTiles],
  );
  // Setting the state to the value it already has would change nothing, so a tap on the chosen tab
  // reloads the pages explicitly.
  const choose = (code: string) => (code === category ? void pages.reload() : setCategory(code));
  const openOrders = () => openIn(mall, 'orders', undefined);

  return (
    <View style={looks.page}>
      <MyHeader
        title={mall.title}
        rightView={<HeaderLink text="我的订单" colour={colors.text} onPress={openOrders} />}
      />
      <AccountRows mall={mall} />
      <PagedList
        pages={pages}
        keyOf={keyOf}
        renderRow={renderTile}
        columns={2}
        pairStyle={styles.pair}
        empty={<EmptyView title="暂无商品" />}
        header={
          <View style={styles.header}>
            <ClosableBanner {...mall.banner} />
            <CategoryBar categories={categories} chosen={category} onChoose={choose} />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: s(6) },
  pair: { justifyContent: 'space-between', paddingHorizontal: s(15), paddingBottom: s(10) },
});
