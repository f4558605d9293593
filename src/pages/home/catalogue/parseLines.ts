import type { LineDetail } from '@/api/lineRecords';
import { parseRecord } from '@/utils/parseRecord';

type Line = Pick<LineDetail, 'lineUuid' | 's2eNum' | 's2eName'>;

/** A line with the names of its end stops. */
export interface CatalogueLine extends Line {
  startName: string;
  endName: string;
}

/** Takes a pair of each kind of brackets out of the stops' names. */
export function withEndStops(line: Line): CatalogueLine {
  const stops = ['(', ')', '（', '）'].reduce(
    (text, bracket) => text.replace(bracket, ''),
    line.s2eName,
  );
  const [startName = '', endName = ''] = stops.split('-');
  return { ...line, startName, endName };
}

const isLine = (line: Partial<Line>): line is Line => typeof line.s2eName === 'string';

/** The lines of a group from their JSON texts; nothing where one of them is unreadable. */
export function parseLines(lineStatInfo: Record<string, string>): CatalogueLine[] | undefined {
  const lines = Object.values(lineStatInfo).map((text) => parseRecord<Line>(text));
  return lines.every(isLine) ? lines.map(withEndStops) : undefined;
}
