import { balanceQuery } from '@/api/card';
import { dataOf } from '@/api/dataOf';
import { answerOf } from '@/api/endpoint';
import type { ResponseEnvelope } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import type { Page } from '@/api/page';
import { pageRows } from '@/api/pageRows';

export const PAGE_SIZE = 10;

/** Yuan in the wallet; nothing where the server did not say, which is not the same as 0. */
export async function askBalance(): Promise<Numeric | undefined> {
  const balance = await answerOf(dataOf(balanceQuery()).then((money) => money || 0));
  return Number.isFinite(Number(balance)) ? balance : undefined;
}

/** The rows of a page of the wallet's lists, whose services leave the data out when there are none. */
export const walletRows = <Row>(answer: Promise<ResponseEnvelope<Page<Row>>>, page: number) =>
  pageRows(
    answer.then((envelope) => ({ ...envelope, data: envelope.data ?? {} })),
    { page, pageSize: PAGE_SIZE },
  );
