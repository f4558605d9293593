import { dataOr, listIn } from './endpoint';
import type { ResponseEnvelope } from './envelope';
import type { Page, Paging } from './page';

/**
 * The rows of one page; nothing where the call failed. Past the last page the server may repeat
 * rows: there are none by its own `total`.
 */
export async function pageRows<Row>(
  answer: Promise<ResponseEnvelope<Page<Row>>>,
  { page, pageSize }: Paging,
): Promise<Row[] | undefined> {
  const data = await dataOr<Page<Row> | undefined>(answer, undefined);
  if (!data) return undefined;
  const records = listIn(data.records);
  return Math.ceil((data.total ?? records.length) / pageSize) >= page ? records : [];
}
