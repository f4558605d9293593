import type { SheetPlaces } from '@/components/dragSheet/sheetDrag';
import { s } from '@/utils/scaleSize';

const low = s(500);
const high = s(200);
const HALFWAY = s(350);

export const panelPlaces: SheetPlaces = {
  low,
  high,
  restingTop(top, statusBar) {
    if (top >= HALFWAY) return low;
    // Higher up the rider is scrolling through what the panel holds.
    return Math.min(top, high + statusBar);
  },
};
