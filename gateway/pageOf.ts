import type { Page, PageRequest } from '../src/api/page';

/** One page of a list, by its number and size. */
export function pageOf<Row>(rows: Row[], page: unknown): Page<Row> {
  const { current = 1, size = 10 } = (page ?? {}) as Partial<PageRequest>;
  return { total: rows.length, records: rows.slice((current - 1) * size, current * size) };
}
