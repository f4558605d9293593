import type { DriverlessLine, LineGeometry, PlanDay } from '@/api/driverlessRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { lineIdOf } from '@/transit/records/lineUuid';

/** The vehicles of a line drive on its two halves, whichever direction is on view. */
export interface Halves {
  upPoint?: LineGeometry;
  downPoint?: LineGeometry;
}

/** A listed line with whatever has been loaded of it. */
export interface LoadedLine extends DriverlessLine, Halves {
  planData?: PlanDay[];
  /** Today's next departure. */
  nearestTime?: string;
}

export type LineBasic = Partial<DriverlessLine>;

/** A line as the list and the switcher hand it to the map. */
export interface ChosenLine {
  lineInfo?: LoadedLine;
  lineBasic?: LineBasic;
  operate?: Numeric | null;
}

export function asChosen(line: LoadedLine): ChosenLine {
  const { statList, lineUuid, lineName, s2eName, workTime, lineMeter, lineStart, lineEnd } = line;
  return {
    lineInfo: line,
    lineBasic: { statList, lineUuid, lineName, s2eName, workTime, lineMeter, lineStart, lineEnd },
    operate: line.operate,
  };
}

export const upHalfOf = (lineUuid: string): string => `${lineIdOf(lineUuid)}1_0`;
export const downHalfOf = (lineUuid: string): string => `${lineIdOf(lineUuid)}_1`;

export const oppositeOf = (lineUuid: string): string =>
  `${lineIdOf(lineUuid)}_${lineUuid.split('_')[1] === '0' ? 1 : 0}`;

export const stopCount = (half?: LineGeometry): number => half?.statList?.length ?? 0;

/** A line with two directions is listed once. */
export const isListed = ({ lineType, lineDir }: DriverlessLine): boolean =>
  !sameCode(lineType, 1) || sameCode(lineDir, 0);

/** Only the number 1 says so. */
export const isOperating = ({ operate }: { operate?: Numeric | null }): boolean => operate === 1;

export const operateOf = (operate: ChosenLine['operate'], line?: DriverlessLine): Numeric =>
  operate ?? (line?.lineStatus === 1 ? 1 : 0);

/** `oneWayLines` knows a line by its number or by its id. */
export function canTurn(
  line: LineBasic | undefined,
  basic: LineBasic | undefined,
  oneWayLines: { lineName: string; lineUuid?: string }[],
): boolean {
  const [number, id] = [line?.s2eNum || basic?.s2eNum, line?.lineUuid || basic?.lineUuid];
  const isSingleDirLine = oneWayLines.some(
    ({ lineName, lineUuid }) => sameCode(lineName, number) || sameCode(lineUuid, id),
  );
  return (line?.lineType ?? basic?.lineType) === 1 && !isSingleDirLine;
}
