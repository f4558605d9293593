/*
 * Builds the addresses of four hosted pictures; callers pass the extension because one is a GIF.
 */
import { remote } from '../pictures';

const picture = (file: string) => remote(`bus_act/erliuGoddessDay/${file}`);

export const erliuGoddessDay = {
  dbj: picture('dbj.png'),
  qcc_icon: picture('qcc_icon.png'),
  mh_prize: picture('mh_prize.png'),
  prize_gif: picture('prize_gif.gif'),
};
