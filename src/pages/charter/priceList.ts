import type { CharterCar, CharterPackage } from '@/api/charterRecords';
import { sameCode } from '@/api/numeric';

import { isEmpty } from './server/isEmpty';

export interface PriceEntry {
  packageId: string;
  /** Yuan. "0" is a price. */
  price?: string;
}

/** Empty for a car that is not on offer. */
export function priceList({ money }: CharterCar): PriceEntry[] {
  if (isEmpty(money)) return [];
  return String(money)
    .split(',')
    .map((entry) => {
      const [packageId = '', price] = entry.split('-');
      return { packageId, price: price || undefined };
    });
}

/** Where the list names the package twice, the later entry counts. */
export const priceOf = (car: CharterCar, { id }: CharterPackage): string | undefined =>
  priceList(car)
    .filter(({ packageId }) => sameCode(packageId, id))
    .at(-1)?.price;

/** An amount as the screens show it; nothing where there is none. */
export const yuan = (amount: unknown): string => (isEmpty(amount) ? '' : `￥${amount}`);
