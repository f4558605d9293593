/*
 * Gives three hosted addresses, spelled out in full below bus_act/yearEndPoints.
 */
import { remote } from '../pictures';

export const yearEndPoints = {
  headerBg: remote('bus_act/yearEndPoints/headerBg.png'),
  gift1: remote('bus_act/yearEndPoints/gift1.png'),
  gift2: remote('bus_act/yearEndPoints/gift2.png'),
};
