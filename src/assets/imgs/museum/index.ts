/*
 * Gives two hosted addresses; irBg reads the hyphenated file ir-bg.png.
 */
import { remote } from '../pictures';

export const museum = {
  search: remote('bus_act/museum/search.png'),
  irBg: remote('bus_act/museum/ir-bg.png'),
};
