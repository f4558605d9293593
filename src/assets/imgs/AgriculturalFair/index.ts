/*
 * Gives the addresses of three hosted pictures, as strings rather than packaged sources.
 */
import { remote } from '../pictures';

export const AgriculturalFair = {
  all_bg: remote('bus_act/AgriculturalFair/all_bg.png'),
  blind_box: remote('bus_act/AgriculturalFair/blind_box.png'),
  blind_box2: remote('bus_act/AgriculturalFair/blind_box2.png'),
};
