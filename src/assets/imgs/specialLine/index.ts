/*
 * Builds hosted addresses below mini/specialLine; the helper adds .png, so names are passed
 * without it.
 */
import { remote } from '../pictures';

const hosted = (name: string) => remote(`mini/specialLine/${name}.png`);

export const specialLine = {
  banner: hosted('banner'),
  coupon: hosted('coupon'),
  switch: hosted('switch'),
  homeIcon: hosted('homeIcon'),
  Introduction: hosted('Introduction'),
};
