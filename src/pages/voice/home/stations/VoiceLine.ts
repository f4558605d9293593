import type { LineSummary, LineVehicles, NearbyStation } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { BroadcastLine } from '@/app/events';
import { directionOf } from '@/transit/records/lineUuid';
import { endStops } from '@/utils/endStops';
import { matchLiveLine } from '@/utils/matchLiveLine';

import { arrivalText, metresOf, type VoiceArrival } from './arrivalText';

/** One line of a station: a row of its card. */
export interface VoiceLine {
  /** The line's id and direction. */
  lineUuid: string;
  lineNum: string;
  /** The station's place on the line. */
  statSequ: Numeric;
  stName: string;
  etName: string;
  lineStart?: string;
  lineEnd?: string;
  /** Missing while nothing fresh is known of the vehicles. */
  arrival?: VoiceArrival;
}

export type LiveRecord = Pick<VoiceLine, 'lineUuid'> & LineVehicles;

/** Line records go by a line's number, not by its id. */
export const byNumber = ({ s2eNum, lineUuid }: BroadcastLine): string =>
  `${s2eNum}_${directionOf(lineUuid)}`;

/** The station's lines, each once and in its order, as far as the records tell their hours. */
export const linesOf = (
  { transitionLine }: NearbyStation,
  records: readonly LineSummary[],
): VoiceLine[] =>
  (transitionLine ?? []).flatMap((line, index, all) => {
    const { lineUuid, s2eNum: lineNum, statSeq: statSequ } = line;
    const record = records.find((one) => one.lineUuid === byNumber(line));
    const isRepeated = all.findIndex((one) => one.lineUuid === lineUuid) < index;
    if (!record?.workTime || isRepeated) return [];
    const [stName, etName] = endStops(record.s2eName ?? '');
    const [lineStart, lineEnd] = record.workTime.split('-');
    return [{ lineUuid, lineNum, statSequ, stName, etName, lineStart, lineEnd }];
  });

const WITHOUT_VEHICLE = 999_999_999;

/** The lines with their arrivals, the nearest vehicle first. */
export const withArrivals = (
  lines: readonly VoiceLine[],
  live: readonly LiveRecord[],
  now: number,
): VoiceLine[] =>
  lines
    .map((line) => {
      const bus = matchLiveLine(line.lineUuid, live)?.busListBefore?.[0];
      return { line, bus, metres: bus ? metresOf(bus) : WITHOUT_VEHICLE };
    })
    .sort((one, other) => one.metres - other.metres)
    .map(({ line, bus }) => ({ ...line, arrival: arrivalText(line, bus, now) }));

export const withoutArrivals = (lines: readonly VoiceLine[]): VoiceLine[] =>
  lines.map(({ arrival: _, ...line }) => line);
