/** Asks for one page of a list; pages count from 1. */
export interface PageRequest {
  current: number;
  size: number;
}

/** The same, as some services name it. */
export interface Paging {
  page: number;
  pageSize: number;
}

/** One page of a list. */
export interface Page<Row> {
  records?: Row[] | null;
  /** Rows on all pages together. */
  total?: number | null;
}
