import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { FoundEntry } from '@/transit/lines/FoundEntry';

/** Where a rider chooses a route to compare with. */
export const RouteAddComparisonPage = () => (
  <ListPage title="添加对比路线">
    <ListGroup title="为您匹配相同起始点的路线">
      <RouteRow />
      <RouteRow />
    </ListGroup>
  </ListPage>
);

/** Fixed, until routes can be compared. */
const RouteRow = () => (
  <FoundEntry
    icon={imgs.common.luxianicon}
    name="12路"
    ends={['市民广场', '澈港东站']}
    onPress={() => routerHelper.navigate('RouteDetailPage')}
  />
);
