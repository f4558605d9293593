import type { CharterCar, CharterPackage, CharterTrip } from '@/api/charterRecords';
import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';

/** What the order form starts from. The car's `discount` is its price for this package. */
export interface SearchData extends CharterTrip {
  car: CharterCar;
  baocheType: CharterPackage;
}

export const UNCHOSEN = '请选择';

const nowhere = { name: UNCHOSEN, location: '' };

/** A trip of which only `known` is chosen. */
export const tripOf = (known: Partial<CharterTrip> = {}): CharterTrip => ({
  startAddress: known.startAddress ?? nowhere,
  endAddress: known.endAddress ?? nowhere,
  dayValue: known.dayValue ?? UNCHOSEN,
  dayTimeValue: known.dayTimeValue ?? UNCHOSEN,
  edayValue: known.edayValue ?? UNCHOSEN,
  edayTimeValue: known.edayTimeValue ?? UNCHOSEN,
});

export const openOrderForm = (searchData: SearchData): Promise<void> =>
  LoginCheck(() => routerHelper.navigate({ name: 'DZOrder', params: { searchData } }));
