import { areaList } from '@vant/area-data';

import type { PickerOption } from './columnsOf';

/** A code's first two digits are its province's, the first four its city's. */
const PROVINCE_DIGITS = 2;
const CITY_DIGITS = 4;

type Branches = Map<string, PickerOption[]>;

/** The regions of a list by the digits that they share with the region above them. */
function branches(list: Record<string, string>, shared: number, own = 0, below?: Branches) {
  const byParent: Branches = new Map();
  for (const [code, name] of Object.entries(list)) {
    const children = below?.get(code.slice(0, own));
    // What has nothing below it could be chosen, but never confirmed.
    if (below && !children) continue;
    const siblings = byParent.get(code.slice(0, shared)) ?? [];
    siblings.push({ label: name, value: name, children });
    byParent.set(code.slice(0, shared), siblings);
  }
  return byParent;
}

let tree: PickerOption[] | undefined;

/** Provinces, cities and districts. Addresses store names, so the names are the values. */
export function regionTree(): PickerOption[] {
  if (tree) return tree;
  const districts = branches(areaList.county_list, CITY_DIGITS);
  const cities = branches(areaList.city_list, PROVINCE_DIGITS, CITY_DIGITS, districts);
  tree = branches(areaList.province_list, 0, PROVINCE_DIGITS, cities).get('') ?? [];
  return tree;
}
