/*
 * Computes a square picture pixel by pixel as indexes into a palette of five colours, then hands
 * both to the PNG encoder.
 */
import { encodePng } from '../../scripts/pictures/encodePng';

const SIDE = 360;

const skies = [
  [205, 230, 250],
  [253, 228, 205],
  [226, 220, 247],
];

/** Hills by a lake as a PNG, different for each number. */
export function landscape(number: number): Buffer {
  const palette = [
    skies[number % skies.length]!,
    [255, 214, 102],
    [139, 195, 160],
    [63, 143, 107],
    [110, 170, 215],
  ];
  const colourAt = (x: number, y: number) => {
    // The nearest layer is tested first, so the water hides the front hills, these the back hills,
    // and these the sun and sky.
    if (y > 290) return 4;
    if (y > 240 + 25 * Math.sin(x / 50 + number * 3)) return 3;
    if (y > 180 + 40 * Math.sin(x / 70 + number * 2)) return 2;
    return Math.hypot(x - 90 * number, y - 80) < 34 ? 1 : 0;
  };
  const indexes = Uint8Array.from({ length: SIDE * SIDE }, (_, at) =>
    colourAt(at % SIDE, Math.floor(at / SIDE)),
  );
  return encodePng(
    { width: SIDE, height: SIDE },
    { palette: palette.map((colour) => [...colour, 255]), indexes },
  );
}
