import type { LineDetail } from '@/api/lineRecords';
import { endStops } from '@/utils/endStops';

/** The line with the names of its ends as headers show them. */
export function withTerminals(line: LineDetail): LineDetail {
  const [first, last] = endStops(line.s2eName);
  return { ...line, startName: line.stName || first, endName: line.etName || last };
}
