/*
 * Paints a scene from filled boxes, back to front, and gives it as a PNG data address with a file
 * name. A counter that lives as long as the module varies both the sky and the name.
 */
import type { Photo } from '../pickPhoto';

let taken = 0;

/** What the stand-in phone's camera sees: a bus at its stop, under another sky each time. */
export function samplePhoto(): Photo {
  const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 360 });
  const pen = canvas.getContext('2d')!;
  const box = (colour: string, x: number, y: number, width: number, height: number, radius = 0) => {
    pen.fillStyle = colour;
    pen.beginPath();
    pen.roundRect(x, y, width, height, radius);
    pen.fill();
  };
  // The hue is 200 for the first picture, then 250, then 300: the counter rises only in the return
  // below.
  box(`hsl(${200 + 50 * taken} 70% 86%)`, 0, 0, 480, 360);
  box('#8d949c', 0, 270, 480, 90);
  box('#5b6470', 420, 120, 8, 150);
  box('#2f7d5b', 396, 84, 56, 44, 8);
  box('#c7000a', 50, 140, 320, 130, 18);
  for (const x of [70, 145, 220, 295]) box('#e9f4ff', x, 160, 60, 48, 6);
  for (const x of [95, 280]) box('#2b2b2b', x, 248, 46, 46, 23);
  return { uri: canvas.toDataURL('image/png'), name: `IMG_${++taken}.png` };
}
