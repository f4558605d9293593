/*
 * Builds the cards that lead from a chat answer to the line page or the route planner.
 */
import { routerHelper } from '@/app/navigation/routerHelper';
import { lastPosition } from '@/transit/position/riderPosition';

import type { Card } from './Card';

const HERE = '当前位置';

/** The digits of "K1路" would name another line. */
const lineOf = (name: string) =>
  /^\d/.test(name)
    ? { lineUuid: `${name.replace(/\D/g, '')}_0` }
    : { lineNum: name.replace(/路$/, '') };

export const busLineCard = (name: string): Card => ({
  pictures: ['routePlanningBg', 'routePlanning'],
  title: name,
  lines: ['公交线路', ''],
  button: '去查看',
  // "12路" opens with lineUuid "12_0", "K1路" with lineNum "K1".
  open: () => routerHelper.navigate({ name: 'RouteDetailPage', params: lineOf(name) }),
});

export const routePlanningCard = (from: string, to: string): Card => ({
  pictures: ['busLineBg', 'busLine'],
  title: '线路规划',
  lines: [from, to],
  button: '去查看',
  async open() {
    // Only a start named exactly `HERE` waits for the rider's position; for another, spreading
    // `false` adds nothing.
    const start = { name: from, ...(from === HERE && (await lastPosition())) };
    routerHelper.navigate({ name: 'GoBusStopListPage', params: { start, end: { name: to } } });
  },
});
