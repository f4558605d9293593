import { CardActions, refreshAction } from './CardActions';
import { CodeSquare } from './CodeSquare';

/** Fills a card when it could not be found out what the rider gets to see. */
export const Retry = ({ onPress }: { onPress: () => void }) => (
  <>
    <CodeSquare empty="获取二维码失败" />
    <CardActions actions={[refreshAction(onPress)]} />
  </>
);
