/**
 * Draws a face from flat shapes and encodes it as a JPEG. The list order is the painting order:
 * each shape covers the ones before it, so the background has to come first and the features of
 * the face last.
 */
const shapes: [colour: string, path: string][] = [
  ['#dfe9f2', 'M0 0h300v300H0z'],
  ['#41658a', 'M40 300c0-56 50-72 110-72s110 16 110 72z'],
  ['#e8b995', 'M128 190h44v44a22 14 0 0 1-44 0z'],
  ['#c9ccd1', 'M82 140c-10-70 30-92 68-92s78 22 68 92z'],
  ['#f5cfae', 'M90 130c0-30 24-44 60-44s60 14 60 44c0 48-24 82-60 82s-60-34-60-82z'],
  ['#4a3b33', 'M120 136a6 6 0 1 0 12 0a6 6 0 1 0-12 0M168 136a6 6 0 1 0 12 0a6 6 0 1 0-12 0'],
  ['#b9604f', 'M128 172q22 10 44 0q-22 28-44 0z'],
];

/** What the stand-in phone's front camera sees, as the data address of a JPEG picture. */
export function sampleFace(): string {
  const canvas = Object.assign(document.createElement('canvas'), { width: 600, height: 600 });
  const pen = canvas.getContext('2d')!;
  // The paths use a 300 by 300 grid; doubled, they fill the 600 pixel canvas.
  pen.scale(2, 2);
  for (const [colour, path] of shapes) {
    pen.fillStyle = colour;
    pen.fill(new Path2D(path));
  }
  return canvas.toDataURL('image/jpeg');
}
