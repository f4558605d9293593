import { routerHelper } from '@/app/navigation/routerHelper';
import { toastUtil } from '@/components/overlay/toast';

import type { LineOnView } from './LineOnView';

/** A tap that needs the line: before that is there, or while it turns, it says so. */
export const whenReady = (session: LineOnView, work: () => void | Promise<void>) => () =>
  session.line.current().isReady ? work() : toastUtil.fail('请稍后');

/** What the buttons of a line's summary do. */
export const lineControls = (session: LineOnView) => ({
  onToggleFavourite: whenReady(session, session.toggleFavourite),
  onReverse: whenReady(session, () =>
    session.line.current().canReverse ? session.reverse() : toastUtil.message('此线路为单行线路'),
  ),
  onOpenInfo: whenReady(session, () => {
    const lineDetail = { ...session.line.current().lineDetail, ...session.lineKey() };
    routerHelper.navigate({ name: 'RouteInfoPage', params: { lineDetail } });
  }),
});
