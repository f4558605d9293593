import type { Target } from '@/app/navigation/routerHelper';

import type { Repayment } from '../repayment/repayments';

import type { RideLines } from './rideLines';

/** Where the rides of one city and channel come from, and what a tap on one of them does. */
export interface RideSource<Row = unknown> {
  /** Title of its tab. */
  tab: string;
  pageSize: number;
  /** Nothing where the page could not be had. Tells no failure once the list no longer `counts`. */
  load(page: number, isCurrent: () => boolean): Promise<Row[] | undefined>;
  lines(row: Row): RideLines;
  /** Nothing for a ride that is paid. */
  repayment(row: Row): Repayment | undefined;
  /** Nothing for a ride that has no number. */
  detail(row: Row): Target | undefined;
  /** Nothing for a ride that can't be rated. */
  rating?(row: Row): Target | undefined;
}

/** So many rides that one page nearly always holds them all. */
export const LARGE_PAGE = 999;
