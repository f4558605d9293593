import type { LineDescription, LineDetail } from '@/api/lineRecords';

/** Whole and half kilometres read "12" and "12.5". */
const kilometres = (metres: unknown) => Math.round(Number(metres ?? 0) / 10) / 100;

/** What is to be known of a line: the labels, and what stands behind them. */
export function overviewRows(line: Partial<LineDetail>, description: LineDescription) {
  const known = <Key extends 'price' | 'lineStart' | 'lineEnd' | 'startName' | 'endName'>(
    key: Key,
  ) => line[key] ?? description[key] ?? '';
  const way = `${known('startName')}至${known('endName')}全程`;
  const rows = {
    '票价：': `${known('price')}元`,
    '运营时间：': `${known('lineStart')} ~ ${known('lineEnd')}`,
    '线路里程：': `${way}${kilometres(description.lineMeter)}公里`,
    '票制：': description.ticketTypeName ?? '',
  };
  return Object.entries(rows).map(([label, value]) => ({ label, value }));
}
