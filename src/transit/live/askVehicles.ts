import { answerOf } from '@/api/endpoint';
import { getLineInfoById, watchLineInfoById } from '@/api/lineData';
import type { Numeric } from '@/api/numeric';

/** A station of one direction of a line. */
export interface AskedStation {
  lineUuid: string;
  statSeq: Numeric;
}

/** The same, also of a line that is known by its number alone. */
export type AnyStation =
  AskedStation | { lineUuid?: undefined; lineNum: string; upDownType: string; statSeq: Numeric };

/**
 * The vehicles of a line, seen from one of its stations; nothing where the call failed. Of a missing
 * network the rider hears once, not at each poll: `hasFailed` tells of the call before.
 */
export const askVehicles = (station: AnyStation, hasFailed: boolean) =>
  answerOf((hasFailed ? watchLineInfoById : getLineInfoById)(station));
