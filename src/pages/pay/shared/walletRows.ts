import { pageRows } from '@/api/answers';
import type { ResponseEnvelope } from '@/api/envelope';
import type { Page } from '@/api/page';

export const PAGE_SIZE = 10;

/** The rows of a page of the wallet's lists, whose services leave the data out when there are none. */
export const walletRows = <Row>(answer: Promise<ResponseEnvelope<Page<Row>>>, page: number) =>
  pageRows(
    answer.then((envelope) => ({ ...envelope, data: envelope.data ?? {} })),
    { page, pageSize: PAGE_SIZE },
  );
