/*
 * Lists the coupon adverts page by page and opens the page that suits the model of the one tapped.
 * The list asks loadPage for one page at a time, which turns each advert into an entry with its
 * place in the whole list. Rendering works from that entry alone, so no row needs to know its
 * neighbours or the total.
 */
import { StyleSheet, View } from 'react-native';

import { answerOf, pageRows } from '@/api/answers';
import { getAdvPage, type ActivityAdv } from '@/api/coupons';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { RemoteImage } from '@/components/RemoteImage';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { bannerAddress } from './advert';

/**
 * The place counts across pages, not within one, because it serves as the row key and as the
 * fallback name.
 */
interface Entry {
  advert: ActivityAdv;
  /** Counted from 1. */
  place: number;
  isLast: boolean;
}

const PAGE_SIZE = 20;

/**
 * Both readers get the same call, so the rows and the total come from one request. Where there are
 * no rows to be had, undefined is passed on instead of an empty page.
 */
async function loadPage(page: number): Promise<Entry[] | undefined> {
  const call = getAdvPage({ page: { current: page, size: PAGE_SIZE } });
  const adverts = await pageRows(call, { page, pageSize: PAGE_SIZE });
  // A missing total becomes NaN, which equals no place, so no entry is then marked as the last.
  const total = Number((await answerOf(call))?.data?.total);
  return adverts?.map((advert, at) => {
    // The first row of page 2 gets (2 - 1) * 20 + 0 + 1 = 21.
    const place = (page - 1) * PAGE_SIZE + at + 1;
    return { advert, place, isLast: place === total };
  });
}

/**
 * An advert of another model stays in the list, but a tap on it leads nowhere.
 */
function goActivePage(params: ActivityAdv): void {
  const model = params.advModelCod;
  if (model === 'ActivtuType1') routerHelper.navigate({ name: 'ActivtuType1Page', params });
  if (model === 'ActivtuSendMail') routerHelper.navigate({ name: 'ActivtuSendMail', params });
}

const renderEntry = ({ advert, place, isLast }: Entry) => (
  <View style={styles.entry}>
    <Button label={advert.advName || `活动${place}`} onPress={() => goActivePage(advert)}>
      <RemoteImage source={bannerAddress(advert)} style={styles.banner} contentFit="contain" />
    </Button>
    {isLast && <Mark source={imgs.Coupons.allActiveOver} width={s(340)} height={s(469)} />}
  </View>
);

/** The adverts that hand out coupons. */
export function ActivityListPage() {
  const pages = usePages(loadPage, { pageSize: PAGE_SIZE });
  return (
    <View style={styles.page}>
      <MyHeader title="活动主页" style={styles.header} />
      <PagedList
        pages={pages}
        keyOf={({ place }) => String(place)}
        renderRow={renderEntry}
        empty={<EmptyView title="活动还未开始" />}
        endText=""
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  header: { backgroundColor: colors.surface },
  entry: { alignItems: 'center', marginTop: s(12) },
  banner: { width: s(340), height: s(175), borderRadius: s(10) },
});
