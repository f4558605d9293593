/*
 * Lists sights as picture cards and opens the tapped one as an article. The rows pass through
 * `usePages` and `PagedList` like rows from a server, though `loadSights` answers from a constant.
 */
import { Image, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Fixed, until the city's sights come from the server. */
const sight = {
  name: '澈港大桥',
  grade: '城市地标',
  time: '2025-01-01',
  content: '<p>澈港大桥横跨澈港内湾，傍晚时分可乘12路公交车前往观赏。</p>',
};

/**
 * Ignores the page it is asked for. Both rows are the same object, so a name could not serve as a
 * key and the list goes by index.
 */
const loadSights = async () => [sight, sight];

/**
 * The sight's name becomes the article's title under a fixed page title; the grade is not passed
 * on.
 */
const openSight = ({ name, time, content }: typeof sight) =>
  routerHelper.navigate({
    name: 'ArticleDetailPage',
    params: { pageTitle: '景点介绍', article: { title: name, time, content } },
  });

/** The sights of the city. */
export function SwimFreelyPage() {
  const pages = usePages(loadSights);
  return (
    <View style={styles.page}>
      <MyHeader title="畅游澈港-景点介绍" />
      <PagedList
        pages={pages}
        keyOf={(_, index) => String(index)}
        renderRow={(row) => <SightRow {...row} />}
      />
    </View>
  );
}

const SightRow = (row: typeof sight) => (
  <Button label={`${row.name}，${row.grade}`} onPress={() => openSight(row)} style={styles.row}>
    <Image source={imgs.common.sight} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.name}>{row.name}</Text>
      <Text style={styles.grade}>{row.grade}</Text>
    </View>
    <Image source={imgs.mine.right_jt} style={styles.arrow} tintColor={colors.primary} />
  </Button>
);

/**
 * The arrow is laid over the lower right corner of the row. It is 14 wide and the texts keep 30
 * free on that side, so a long name ends 16 short of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  row: { alignSelf: 'center', width: s(335), marginTop: s(16) },
  picture: { width: s(335), height: s(200), borderRadius: s(10) },
  texts: { gap: s(2), paddingTop: s(10), paddingRight: s(30) },
  name: { fontSize: s(16), fontWeight: 'bold' },
  grade: { fontSize: s(12), color: colors.faintText },
  arrow: { position: 'absolute', right: 0, bottom: s(12), width: s(14), height: s(14) },
});
