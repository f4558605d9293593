import { screenSize } from '@/platform/screenSize';

/** The window that the designs are drawn for. */
const DESIGN = { width: 375, height: 667 };

const { width, height, pixelRatio } = screenSize;
const factor = Math.min(width / DESIGN.width, height / DESIGN.height);

/**
 * Turns a length of the designs into layout units of this phone. It always gains a part of a pixel,
 * so that no line gets lost: 0 is one device pixel.
 */
export const scaleSize = (length: number): number =>
  (Math.floor(length * factor * pixelRatio) + 1) / pixelRatio;

export const s = scaleSize;
