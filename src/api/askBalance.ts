import { answerOf, dataOf } from './answers';
import { balanceQuery } from './card';
import type { Numeric } from './numeric';

/** Yuan in the wallet, of which an empty one has none; nothing where the answer holds no amount. */
export const balanceIn = (money: Numeric | null | undefined): Numeric | undefined =>
  Number.isFinite(Number(money || 0)) ? money || 0 : undefined;

/** Nothing where the server did not say, which is not the same as 0. */
export const askBalance = (): Promise<Numeric | undefined> =>
  answerOf(dataOf(balanceQuery()).then(balanceIn));
