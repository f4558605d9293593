import { worldWidth, type Spot } from './projection';

/** What a map shows: the spot in its middle, and how close. */
export interface Camera {
  centre: Spot;
  zoom: number;
}

export interface Size {
  width: number;
  height: number;
}

const ZOOMS = { min: 3, max: 20 };

export const limitZoom = (zoom: number): number => Math.min(ZOOMS.max, Math.max(ZOOMS.min, zoom));

/** The map after a finger has dragged it so many pixels. */
export function dragged({ centre, zoom }: Camera, x: number, y: number): Camera {
  const scale = worldWidth(zoom);
  return { zoom, centre: { x: centre.x - x / scale, y: centre.y - y / scale } };
}

/** Closer or farther, while the point so many pixels from the middle stays where it is. */
export function zoomedAround(camera: Camera, change: number, point: Spot): Camera {
  const zoom = limitZoom(camera.zoom + change);
  const there = dragged(camera, -point.x, -point.y);
  return dragged({ centre: there.centre, zoom }, point.x, point.y);
}

/** Shows all the spots. `avoid`: pixels that stay free at the top, bottom, left and right. */
export function fitting(spots: Spot[], size: Size, avoid: number[]): Camera {
  const [top = 0, bottom = 0, left = 0, right = 0] = avoid;
  const [xs, ys] = [spots.map(({ x }) => x), spots.map(({ y }) => y)];
  const [west, east] = [Math.min(...xs), Math.max(...xs)];
  const [north, south] = [Math.min(...ys), Math.max(...ys)];
  const scale = Math.min(
    Math.max(1, size.width - left - right) / (east - west),
    Math.max(1, size.height - top - bottom) / (south - north),
  );
  // One spot alone would fit at any zoom.
  const zoom = Math.min(17, Math.floor(Math.log2(scale / 256) * 100) / 100);
  const middle = { x: (west + east) / 2, y: (north + south) / 2 };
  return dragged({ centre: middle, zoom: limitZoom(zoom) }, (left - right) / 2, (top - bottom) / 2);
}
