import type { LineVehicles, TransferLine } from '@/api/lineRecords';
import { matchLiveLine } from '@/utils/matchLiveLine';

/** A line of a station, with its vehicles where they were asked for. */
export type LiveLine = TransferLine & Pick<LineVehicles, 'busListBefore'>;

/** The lines with their station's place on each, as the real-time service is asked for them. */
export const lineStatIds = (
  lines: readonly Pick<TransferLine, 'lineUuid' | 'statSequ'>[],
): string => lines.map(({ lineUuid, statSequ }) => `${lineUuid},${statSequ}`).join(';');

/** Lays the real-time answers over the lines that they are about. */
export const mergeLive = (
  lines: readonly TransferLine[],
  live: readonly (Pick<LiveLine, 'lineUuid'> & LineVehicles)[],
): LiveLine[] => lines.map((line) => ({ ...line, ...matchLiveLine(line.lineUuid, live) }));
