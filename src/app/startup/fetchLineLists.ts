import { dataOr } from '@/api/answers';
import { getLineDiscount, getLineOutage, getLineSingleDir } from '@/api/lineData';

import { store } from '../store';

/** The lines with a badge or a single direction. Any failure leaves an empty list, never an old one. */
export async function fetchLineLists(): Promise<void> {
  await Promise.all([
    dataOr(getLineDiscount(), []).then((lines) => store.save('discountsLine', lines)),
    dataOr(getLineSingleDir(), []).then((lines) => store.save('lineSingleDir', lines)),
    dataOr(getLineOutage(), []).then((lines) => store.save('lineOutage', lines)),
  ]);
}
