/*
 * Joins the prices a car carries with the packages they belong to, once for display and once for
 * the store. `carEntries` narrows the packages by the filter and leaves out cars without a price,
 * whereas `carsToKeep` keeps every car and notes a price in `discount`.
 */
import { listIn } from '@/api/answers';
import type { CharterCar, CharterCarGroup, CharterPackage } from '@/api/charterRecords';
import { sameCode } from '@/api/numeric';

import { priceList } from '../priceList';

import { shownPackages, type Filter } from './filter';

export interface PriceRow {
  baocheType: CharterPackage;
  price?: string;
}

/** A car without rows doesn't fit what the rider looks for. */
export interface CarEntry {
  car: CharterCar;
  rows: PriceRow[];
}

/**
 * Rows follow the order of the car's price list; a price whose package isn't in `packages` drops
 * out.
 */
const priceRows = (car: CharterCar, packages: CharterPackage[]): PriceRow[] =>
  priceList(car).flatMap(({ packageId, price }) =>
    packages
      .filter(({ id }) => sameCode(id, packageId))
      .map((baocheType) => ({ baocheType, price })),
  );

const isOnOffer = (car: CharterCar) => priceList(car).length > 0;

/** Whichever package it is for. */
const firstPrice = (car: CharterCar) => priceList(car)[0]?.price ?? '';

export function carEntries(
  group: CharterCarGroup,
  packages: CharterPackage[],
  searchText: string,
  filter?: Filter,
): CarEntry[] {
  const shown = shownPackages(packages, filter);
  // Only the first price is held against the limit, and an equal one still fits. A price that
  // isn't a number passes, as NaN is never greater.
  const fits = (car: CharterCar) =>
    !(filter && Number(firstPrice(car)) > filter.priceLimit) &&
    (car.car_name ?? '').toLowerCase().includes(searchText.toLowerCase());
  return listIn(group.cars)
    .filter(isOnOffer)
    .map((car) => ({ car, rows: fits(car) ? priceRows(car, shown) : [] }));
}

/** The cars of all groups as they are stored. */
export const carsToKeep = (groups: CharterCarGroup[], packages: CharterPackage[]): CharterCar[] =>
  groups
    .flatMap(({ cars }) => listIn(cars))
    .map((car) => {
      if (!isOnOffer(car)) return car;
      // Spreads into a copy, so the loaded car stays unchanged.
      return { ...car, discount: priceRows(car, packages).length > 0 ? firstPrice(car) : '---' };
    });
