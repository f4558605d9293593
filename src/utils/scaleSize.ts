import { screenSize } from '@/platform/screenSize';

/** The window that the designs are drawn for. */
const DESIGN = { width: 375, height: 667 };

/**
 * Turns a length of the designs into layout units of a phone. It always gains a part of a pixel, so
 * that no line gets lost: 0 is one device pixel.
 */
export const scaleFor = ({ width, height, pixelRatio }: typeof screenSize) => {
  const factor = Math.min(width / DESIGN.width, height / DESIGN.height);
  return (length: number): number => (Math.floor(length * factor * pixelRatio) + 1) / pixelRatio;
};

export const scaleSize = scaleFor(screenSize);

export const s = scaleSize;
