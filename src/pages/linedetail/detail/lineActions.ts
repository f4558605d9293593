/*
 * Makes the tap handlers of the line's screen: the shared controls, two that open a dialog by way
 * of `whenReady`, and one that goes to the vehicles' page.
 */
import { routerHelper } from '@/app/navigation/routerHelper';
import { lineControls, whenReady } from '@/transit/lineView/lineControls';

import type { LineSession } from '../session/LineSession';

export type LineDialog = 'reminder' | 'stations';

/** What the rider's taps do. */
export function lineActions(session: LineSession, open: (dialog: LineDialog) => void) {
  // The getter, not its result: each tap reads the newest state. It is called without its object,
  // so it may not rely on `this`.
  const line = session.line.current;

  return {
    ...lineControls(session),
    onRemind: whenReady(session, () => open('reminder')),
    onChooseStation: whenReady(session, () => open('stations')),
    onOpenVehicles: () => {
      const { lineDetail, stationInfo } = line();
      if (!lineDetail || !stationInfo) return;
      // After the spread, the session's `lineUuid` wins over the record's.
      const params = {
        lineDetail: { ...lineDetail, lineUuid: session.lineUuid() },
        stationInfo,
        asked: session.askedAt(stationInfo),
      };
      routerHelper.navigate({ name: 'RouteBusPage', params });
    },
  };
}
