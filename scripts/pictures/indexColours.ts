/** Pixels as the rasteriser gives them: four bytes each, colours multiplied by their opacity. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array;
}

export interface Indexed {
  /** Red, green, blue and opacity of each colour. */
  palette: number[][];
  /** For each pixel its place in the palette. */
  indexes: Uint8Array;
}

const MAX_COLOURS = 256;
/** How far the colour of a soft edge may be moved before one sees it. */
const MAX_REACH = 24;
/** A colour that covers more than this part of the picture is seen as an area, and stays exact. */
const AREA = 1 / 3000;

const toBytes = (colour: number) => [24, 16, 8, 0].map((shift) => (colour >>> shift) & 255);

const withoutOpacity = ([red, green, blue, opacity]: number[]) => [
  ...[red, green, blue].map((part) =>
    opacity ? Math.min(255, Math.round((part! * 255) / opacity)) : 0,
  ),
  opacity!,
];

const distance = (a: number[], b: number[]) =>
  Math.max(...a.map((byte, at) => Math.abs(byte - b[at]!)));

function choosePalette(colours: [colour: number, exact: boolean][], reach: number) {
  const palette: number[][] = [];
  const places = new Map<number, number>();
  for (const [colour, exact] of colours) {
    const bytes = toBytes(colour);
    let place = exact ? -1 : palette.findIndex((chosen) => distance(chosen, bytes) <= reach);
    if (place < 0) place = palette.push(bytes) - 1;
    if (place === MAX_COLOURS) return undefined;
    places.set(colour, place);
  }
  return { palette, places };
}

/** The picture with at most 256 colours, or undefined when that would show. */
export function indexColours({ data }: Pixels): Indexed | undefined {
  const view = new DataView(data.buffer, data.byteOffset, data.byteLength);
  const pixels = Array.from({ length: data.length / 4 }, (_, at) => view.getUint32(at * 4));
  const counts = new Map<number, number>();
  for (const colour of pixels) counts.set(colour, (counts.get(colour) ?? 0) + 1);
  const colours = [...counts]
    .sort(([, a], [, b]) => b - a)
    .map(([colour, count]): [number, boolean] => [colour, count > pixels.length * AREA]);

  for (let reach = 0; reach <= MAX_REACH; reach += 2) {
    const found = choosePalette(colours, reach);
    if (!found) continue;
    const indexes = Uint8Array.from(pixels, (colour) => found.places.get(colour)!);
    return { palette: found.palette.map(withoutOpacity), indexes };
  }
  return undefined;
}
