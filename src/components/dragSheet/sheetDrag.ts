import { s } from '@/utils/scaleSize';

/** Where the sheet lies at first, from the top of the screen: under the map. */
export const LOW = s(300);
/** Where it lies when the rider has pulled it up, from the lower edge of the status bar. */
export const HIGH = s(60);
/** Points from there; a sheet that is let go of lower falls back. */
const HALFWAY = 120;

/** Where a sheet comes to rest that the rider lets go of. Higher up it stays where it is. */
export function restingTop(top: number, statusBar: number): number {
  const place = top - statusBar;
  if (place <= 0 || place === HALFWAY) return top;
  return place < HALFWAY ? HIGH + statusBar : LOW;
}

/** The two places of a sheet, counted as `LOW` and `HIGH` are, and the rule between them. */
export interface SheetPlaces {
  low: number;
  high: number;
  restingTop: typeof restingTop;
}

export const usualPlaces: SheetPlaces = { low: LOW, high: HIGH, restingTop };
