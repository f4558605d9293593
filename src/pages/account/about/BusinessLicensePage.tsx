import { routerHelper } from '@/app/navigation/routerHelper';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';

/** The companies that have a business licence to show. */
export const BusinessLicensePage = () => (
  <ListPage title="关于我们">
    <ListGroup>
      <ListRow
        label="澈港公交汇畅科技有限公司"
        onPress={() => routerHelper.navigate('BusinessLicenseDetailPage')}
      />
    </ListGroup>
  </ListPage>
);
