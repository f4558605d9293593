/*
 * Turns an order into what the screens show of it: labelled facts for the detail and the card,
 * waypoint names, and the search data for a trip back. Package and car are looked up in the stored
 * offer by id, and the facts fall back to a fixed text where the lookup finds nothing.
 * `returnTrip` gives up instead, since it needs both records.
 */
import type { CharterCar, CharterOrder, CharterPackage } from '@/api/charterRecords';
import { sameCode } from '@/api/numeric';
import type { Fact } from '@/components/Facts';
import { parseRecord } from '@/utils/parseRecord';

import { isEmpty } from '../server/isEmpty';
import { priceOf } from '../priceList';
import { tripOf, type SearchData } from '../openOrderForm';

/** What the charter home has stored. An order names its package and its car only by their ids. */
export interface StoredOffer {
  packages: CharterPackage[];
  cars: CharterCar[];
}

const UNKNOWN = '无对应数据';

/**
 * `sameCode` matches across types, so an order's 5 finds a package whose id is "5".
 */
const packageOf = (order: CharterOrder, { packages }: StoredOffer) =>
  packages.find(({ id }) => sameCode(id, order.baotype));
const carOf = (order: CharterOrder, { cars }: StoredOffer) =>
  cars.find(({ car_id }) => sameCode(car_id, order.carid));

/**
 * Null and undefined become an empty value, but 0 stays "0".
 */
const fact = (label: string, value: unknown): Fact => ({ label, value: String(value ?? '') });

export const detailFacts = (order: CharterOrder, offer: StoredOffer): Fact[] => [
  fact('下单时间', order.add_time),
  fact('行程套餐', packageOf(order, offer)?.title ?? UNKNOWN),
  fact('联系人', order.passenger),
  fact('乘客备注', order.remarks),
  fact('司机姓名', order.drivername),
  fact('司机备注', order.driverremarks),
  fact('是否接受高速公路通行费', order.ishs_fee),
];

export function cardFacts(order: CharterOrder, offer: StoredOffer): Fact[] {
  const { carname, carcolor, drivername } = order;
  // Plate and colour share one row, so it appears only when both are there.
  const hasVehicle = !isEmpty(carname) && !isEmpty(carcolor);
  return [
    fact('预定车型', carOf(order, offer)?.car_name ?? UNKNOWN),
    ...(hasVehicle ? [fact('车牌号/颜色', `${carname}/${carcolor}`)] : []),
    ...(isEmpty(drivername) ? [] : [fact('司机信息 ', drivername)]),
    fact('行程套餐', packageOf(order, offer)?.title ?? UNKNOWN),
    fact('车辆数量', `${order.carnum ?? ''}辆`),
    fact('备注', order.remarks),
  ];
}

/** None where the text can't be read. */
export function waypointNames({ middlenode }: CharterOrder): string[] {
  // Kept as `unknown` because the text may hold any JSON; only a list gets past the next check.
  const rows: unknown = parseRecord(middlenode);
  if (!Array.isArray(rows)) return [];
  // A row that is null or has no name gives an empty string, so the result has as many entries as
  // the list.
  return rows.map((row: { name?: unknown } | null) => String(row?.name ?? ''));
}

/** The way back, in the same car and package, as long as both are known. */
export function returnTrip(order: CharterOrder, offer: StoredOffer): SearchData | undefined {
  const baocheType = packageOf(order, offer);
  const car = carOf(order, offer);
  if (!baocheType || !car) return undefined;
  // The order's end becomes the start and the other way round. An end without a name is left
  // undefined; one without coordinates keeps its name and gets an empty location.
  const trip = tripOf({
    startAddress: order.endname ? { name: order.endname, location: order.endxys ?? '' } : undefined,
    endAddress: order.startname
      ? { name: order.startname, location: order.startxys ?? '' }
      : undefined,
  });
  // The car is copied, so the stored one keeps its own discount while this one carries the price
  // for the package.
  return { ...trip, baocheType, car: { ...car, discount: priceOf(car, baocheType) } };
}
