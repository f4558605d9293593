import { number_format } from './number_format';

/** 999 is 999米; from there on kilometres: 1500 is 1.50公里. */
export function formatDistance(metres: number | string): string {
  const distance = Number(metres);
  if (distance > 1000) return `${number_format(distance / 1000, 2)}公里`;
  return `${Math.trunc(distance)}米`;
}
