import { routerHelper } from '@/app/navigation/routerHelper';
import { toastUtil } from '@/components/overlay/toast';

import type { LineSession } from '../session/LineSession';

export type LineDialog = 'reminder' | 'stations';

/** What the rider's taps do. Most need the line: before it is there, or while it turns, they say so. */
export function lineActions(session: LineSession, open: (dialog: LineDialog) => void) {
  const line = session.line.current;
  const whenReady = (work: () => void | Promise<void>) => () =>
    line().buttonIsOK ? work() : toastUtil.fail('请稍后');

  return {
    onToggleFavourite: whenReady(session.toggleFavourite),
    onReverse: whenReady(() =>
      line().canReversing ? session.reverse() : toastUtil.message('此线路为单行线路'),
    ),
    onRemind: whenReady(() => open('reminder')),
    onChooseStation: whenReady(() => open('stations')),
    onOpenInfo: whenReady(() => {
      const { lineDetail } = line();
      if (lineDetail) routerHelper.navigate({ name: 'RouteInfoPage', params: { lineDetail } });
    }),
    onOpenVehicles: () => {
      const { lineDetail, stationInfo } = line();
      if (!lineDetail || !stationInfo) return;
      routerHelper.navigate({ name: 'RouteBusPage', params: { lineDetail, stationInfo } });
    },
  };
}
