/** Side of the piece's square body, and radius of its knobs. */
const BODY = 42;
const KNOB = 9;

/** Side of the square that holds the whole piece. */
export const PIECE_SIZE = BODY + 2 * KNOB + 3;

/** The piece's canvas begins this much left of its body. */
export const PIECE_MARGIN = 3;

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

const EDGE = 10;

const between = (low: number, high: number, random: () => number) =>
  Math.round(low + (high - low) * random());

/** Where the hole's body begins: never so far left that the piece already lies in it. */
export const placeHole = ({ width, height }: Size, random = Math.random): Point => ({
  x: between(PIECE_SIZE + EDGE, width - (PIECE_SIZE + EDGE), random),
  y: between(EDGE + 2 * KNOB, height - (PIECE_SIZE + EDGE), random),
});

/** The outline of hole and piece: a knob at the top and at the right, a notch at the left. */
export function outline({ x, y }: Point): Path2D {
  const path = new Path2D();
  const arc = (centreX: number, centreY: number, radius: number, from: number, to: number) =>
    path.arc(centreX, centreY, radius, from * Math.PI, to * Math.PI, to < from);

  path.moveTo(x, y);
  arc(x + BODY / 2, y - KNOB + 2, KNOB, 0.72, 2.26);
  path.lineTo(x + BODY, y);
  arc(x + BODY + KNOB - 2, y + BODY / 2, KNOB, 1.21, 2.78);
  path.lineTo(x + BODY, y + BODY);
  path.lineTo(x, y + BODY);
  arc(x + KNOB - 2, y + BODY / 2, KNOB + 0.4, 2.76, 1.24);
  path.lineTo(x, y);
  return path;
}
