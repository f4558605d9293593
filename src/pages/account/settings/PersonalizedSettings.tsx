/*
 * A settings page with a single row, which leads to `ThemeSkinPage`; it loads nothing and keeps no
 * state.
 */
import { routerHelper } from '@/app/navigation/routerHelper';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';

export const PersonalizedSettings = () => (
  <ListPage title="个性化设置">
    <ListGroup>
      <ListRow label="设置皮肤" onPress={() => routerHelper.navigate('ThemeSkinPage')} />
    </ListGroup>
  </ListPage>
);
