import { OS } from '@/platform/os';
import { screenSize } from '@/platform/screenSize';
import { scaleSize } from '@/utils/scaleSize';

/** Turns a length of the 375 × 667 designs into whole layout units. */
export const sTwo = (length: number): number =>
  Math.round(length * Math.min(screenSize.width / 375, screenSize.height / 667));

/** Lengths of the screens that a safety officer starts the day with. */
export const dayScreenSize = OS === 'ios' ? sTwo : scaleSize;
