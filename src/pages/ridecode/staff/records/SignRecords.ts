/*
 * Fetches a list of sign-ins page by page and keeps two filters: the one chosen last and the one
 * that the listed rows came from. Choosing asks for nothing. The next first page goes out with the
 * chosen filter, which becomes the listed one on success; later pages use the listed one.
 */
import { pageRows } from '@/api/answers';
import type { ResponseEnvelope } from '@/api/envelope';
import type { Page, Paging } from '@/api/page';
import { Latest } from '@/utils/latest';

import { everything, periodOf, type RecordFilter } from './recordFilter';

export interface RecordQuery extends Paging {
  starTime?: string;
  endTime?: string;
  status?: number;
}

export type AskRecords<Row> = (query: RecordQuery) => Promise<ResponseEnvelope<Page<Row>>>;

const PAGE_SIZE = 10;

/**
 * The pages of a list of sign-ins. The pages of one list belong together: another filter counts from
 * the next first page on.
 */
export class SignRecords<Row> {
  private chosen = everything;
  private listed = everything;
  private readonly reloads = new Latest();

  constructor(private readonly ask: AskRecords<Row>) {}

  choose(filter: RecordFilter): void {
    this.chosen = filter;
  }

  /**
   * An arrow field, so that it keeps its `this` when handed on as a bare function.
   */
  onFetch = async (page: number): Promise<Row[] | undefined> => {
    if (page > 1) return this.fetch(page, this.listed);
    // Held before the wait, because `choose` may replace it while the request runs.
    const filter = this.chosen;
    const isCurrent = this.reloads.begin();
    const rows = await this.fetch(page, filter);
    // Asked after the wait, as another first page may have begun meanwhile. Without rows the old
    // filter stays, and with it the old list's further pages.
    if (rows && isCurrent()) this.listed = filter;
    return rows;
  };

  private fetch(page: number, filter: RecordFilter): Promise<Row[] | undefined> {
    const paging = { pageSize: PAGE_SIZE, page };
    // Without a full period `periodOf` adds no keys; without a kind the status is undefined.
    const query = { ...paging, ...periodOf(filter), status: filter.selStatus?.value };
    return pageRows(this.ask(query), paging);
  }
}
