import { outline, PIECE_MARGIN, PIECE_SIZE, type Point, type Size } from './hole';

const PICTURES = 12;
const RETRY_MS = 1000;
const VEIL = 'rgba(255, 255, 255, 0.7)';

/** One of the server's pictures, from 1 to 12. */
export const pictureNumber = (random = Math.random): number =>
  Math.floor(random() * 100_000) % (PICTURES + 1) || 1;

function load(address: string): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = reject;
    image.src = address;
  });
}

/** Tries one picture after another until one comes, or nobody waits for it any more. */
export async function loadPicture(
  server: string,
  isWanted: () => boolean,
): Promise<HTMLImageElement | undefined> {
  while (isWanted()) {
    try {
      const image = await load(`${server}/universal/image/v1/captcha?uuid=${pictureNumber()}`);
      return isWanted() ? image : undefined;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
  return undefined;
}

/** An empty canvas of that size, as sharp as the screen can show it. */
export function prepareCanvas(canvas: HTMLCanvasElement, { width, height }: Size) {
  canvas.width = width * devicePixelRatio;
  canvas.height = height * devicePixelRatio;
  canvas.style.width = `${width}px`;
  canvas.style.height = `${height}px`;
  const context = canvas.getContext('2d')!;
  context.scale(devicePixelRatio, devicePixelRatio);
  context.fillStyle = context.strokeStyle = VEIL;
  context.lineWidth = 2;
  return context;
}

/** The picture with the hole in it, as a lighter patch. */
export function drawPicture(
  canvas: HTMLCanvasElement,
  image: HTMLImageElement,
  size: Size,
  hole: Point,
): void {
  const context = prepareCanvas(canvas, size);
  context.drawImage(image, 0, 0, size.width, size.height);
  context.fill(outline(hole));
  context.stroke(outline(hole));
}

/** What is missing in the hole, at the same height. */
export function drawPiece(
  canvas: HTMLCanvasElement,
  image: HTMLImageElement,
  { width, height }: Size,
  hole: Point,
): void {
  const context = prepareCanvas(canvas, { width: PIECE_SIZE, height });
  context.translate(PIECE_MARGIN - hole.x, 0);
  context.save();
  context.clip(outline(hole));
  context.drawImage(image, 0, 0, width, height);
  context.restore();
  context.stroke(outline(hole));
}
