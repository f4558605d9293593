import type { LineDetail } from '@/api/lineRecords';
import { endStops } from '@/utils/endStops';
import { parseRecord } from '@/utils/parseRecord';

type Line = Pick<LineDetail, 'lineUuid' | 's2eNum' | 's2eName'>;

/** A line with the names of its end stops. */
export interface CatalogueLine extends Line {
  startName: string;
  endName: string;
}

export function withEndStops(line: Line): CatalogueLine {
  const [startName, endName] = endStops(line.s2eName);
  return { ...line, startName, endName };
}

const isLine = (line: Partial<Line>): line is Line => typeof line.s2eName === 'string';

/** The lines of a group from their JSON texts; nothing where one of them is unreadable. */
export function parseLines(lineStatInfo: Record<string, string>): CatalogueLine[] | undefined {
  const lines = Object.values(lineStatInfo).map((text) => parseRecord<Line>(text));
  return lines.every(isLine) ? lines.map(withEndStops) : undefined;
}
