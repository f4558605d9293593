import { Image, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { LineEnds } from '@/pages/linedetail/LineEnds';
import { s } from '@/utils/scaleSize';

/** Fixed, until routes can be compared. */
const route = { name: '12路', startName: '市民广场', endName: '澈港东站' };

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
    label={`${route.name}，${route.startName} - ${route.endName}`}
    onPress={() => routerHelper.navigate('RouteDetailPage')}
    style={styles.row}
  >
    <Image source={imgs.common.luxianicon} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.name}>{route.name}</Text>
      <LineEnds line={route} isSmall />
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
});
