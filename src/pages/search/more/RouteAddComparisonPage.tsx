import { Image, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Fixed, until routes can be compared. */
const route = { name: '12路', start: '市民广场', end: '澈港东站' };

/** Where a rider chooses a route to compare with. */
export const RouteAddComparisonPage = () => (
  <ListPage title="添加对比路线">
    <ListGroup title="为您匹配相同起始点的路线">
      <RouteRow />
      <RouteRow />
    </ListGroup>
  </ListPage>
);

const RouteRow = () => (
  <Button
    label={`${route.name}，${route.start} - ${route.end}`}
    onPress={() => routerHelper.navigate('RouteDetailPage')}
    style={styles.row}
  >
    <Image source={imgs.common.luxianicon} style={styles.icon} alt="" />
    <View style={styles.texts}>
      <Text style={styles.name}>{route.name}</Text>
      <View style={styles.stops}>
        <Text style={styles.stop}>{route.start}</Text>
        <Image source={imgs.routedetail.zhi} style={styles.arrow} alt="" />
        <Text style={styles.stop}>{route.end}</Text>
      </View>
    </View>
  </Button>
);

const styles = StyleSheet.create({
  row: {
    minHeight: s(68),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    paddingHorizontal: s(16),
    paddingVertical: s(12),
    backgroundColor: colors.surface,
  },
  icon: { width: s(20), height: s(20) },
  texts: { flex: 1, gap: s(4) },
  name: { fontSize: s(16), fontWeight: 'bold' },
  stops: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(8) },
  stop: { fontSize: s(14), color: colors.secondaryText },
  arrow: { width: s(24), height: s(8) },
});
