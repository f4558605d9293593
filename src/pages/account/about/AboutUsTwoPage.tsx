import { routerHelper } from '@/app/navigation/routerHelper';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';

/** The operator's qualifications. */
export const AboutUsTwoPage = () => (
  <ListPage title="关于我们">
    <ListGroup>
      <ListRow label="营业执照" onPress={() => routerHelper.navigate('BusinessLicensePage')} />
    </ListGroup>
  </ListPage>
);
