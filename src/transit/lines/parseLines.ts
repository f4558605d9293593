import type { ListedLine } from '@/api/lineRecords';
import { endStops } from '@/utils/endStops';
import { parseRecord } from '@/utils/parseRecord';

/** A line with the names of its end stops. */
export interface CatalogueLine extends ListedLine {
  s2eNum: string;
  startName: string;
  endName: string;
}

export function withEndStops(line: ListedLine): CatalogueLine {
  const [startName, endName] = endStops(line.s2eName);
  return { ...line, s2eNum: String(line.s2eNum ?? ''), startName, endName };
}

const isLine = (line: Partial<ListedLine>): line is ListedLine => typeof line.s2eName === 'string';

/** The lines of a group from their JSON texts; nothing where one of them is unreadable. */
export function parseLines(lineStatInfo: Record<string, string>): CatalogueLine[] | undefined {
  const lines = Object.values(lineStatInfo).map((text) => parseRecord<ListedLine>(text));
  return lines.every(isLine) ? lines.map(withEndStops) : undefined;
}
