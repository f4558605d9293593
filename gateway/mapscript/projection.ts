import { LngLat } from './LngLat';

/** A point of the world's map, which is one unit wide and high; or, multiplied, one of the screen. */
export interface Spot {
  x: number;
  y: number;
}

export const project = ({ lng, lat }: LngLat): Spot => ({
  x: lng / 360 + 0.5,
  y: 0.5 - Math.log(Math.tan(Math.PI / 4 + (lat * Math.PI) / 360)) / (2 * Math.PI),
});

export const unproject = ({ x, y }: Spot): LngLat =>
  new LngLat((x - 0.5) * 360, (Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) * 360) / Math.PI - 90);

/** Pixels that the whole world is wide. */
export const worldWidth = (zoom: number): number => 256 * 2 ** zoom;
