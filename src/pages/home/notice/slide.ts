/** Milliseconds before a text begins to move, and between two of its passes. */
export const START_MS = 2000;
export const PAUSE_MS = 200;

export interface SlidingText {
  /** Width of the box. */
  width: number;
  /** Natural width of the text, once it is measured. */
  textWidth: number;
  /** Points a second. */
  speed: number;
}

/** How long one pass takes; 0 for a text that stands still, because it fits or has no speed. */
export const passTime = ({ width, textWidth, speed }: SlidingText): number =>
  speed > 0 && textWidth > width ? ((width + textWidth) / speed) * 1000 : 0;
