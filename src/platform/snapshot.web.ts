/*
 * Draws a view's SVG elements, one after another, onto a white canvas of twice the view's size and
 * answers that canvas as bare base64 JPEG.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';

const PIXELS_A_POINT = 2;

async function pictureOf(drawing: SVGElement): Promise<HTMLImageElement> {
  const picture = new Image();
  const source = new XMLSerializer().serializeToString(drawing);
  picture.src = `data:image/svg+xml,${encodeURIComponent(source)}`;
  // Without this wait the picture could be drawn before it is ready, and leave a gap.
  await picture.decode();
  return picture;
}

/** A browser can't photograph its page: this copies the view's drawings, such as a code, on white. */
export async function snapshot(view: RefObject<View | null>, quality: number): Promise<string> {
  const element = view.current as unknown as HTMLElement;
  const area = element.getBoundingClientRect();
  const canvas = document.createElement('canvas');
  canvas.width = area.width * PIXELS_A_POINT;
  canvas.height = area.height * PIXELS_A_POINT;
  const pen = canvas.getContext('2d')!;
  // From here on the pen counts in points: a view 100 points wide fills 200 pixels.
  pen.scale(PIXELS_A_POINT, PIXELS_A_POINT);
  // JPEG has no transparency, so unpainted parts would come out black.
  pen.fillStyle = '#ffffff';
  pen.fillRect(0, 0, area.width, area.height);
  for (const drawing of Array.from(element.querySelectorAll('svg'))) {
    const { x, y, width, height } = drawing.getBoundingClientRect();
    pen.drawImage(await pictureOf(drawing), x - area.x, y - area.y, width, height);
  }
  // Cuts the data URL's head, up to its comma.
  return canvas.toDataURL('image/jpeg', quality).replace(/^.*,/, '');
}
