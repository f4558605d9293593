import { imgs } from '@/assets/imgs';

import { CardActions } from './CardActions';
import { CodeSquare } from './CodeSquare';

/** Fills a card when it could not be found out what the rider gets to see. */
export const Retry = ({ onPress }: { onPress: () => void }) => (
  <>
    <CodeSquare empty="获取二维码失败" />
    <CardActions actions={[{ label: '刷新', icon: imgs.newYear.refresh_icon, onPress }]} />
  </>
);
