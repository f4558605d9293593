/*
 * Builds the addresses of hosted pictures from one folder; the medal comes as two files, small and
 * big.
 */
import { remote } from '../pictures';

const picture = (file: string) => remote(`bus_act/greePage/${file}`);

export const greePage = {
  dbj: picture('dbj.png'),
  horn_icon: picture('horn_icon.png'),
  jiangpin_icon: picture('jiangpin_icon.png'),
  medal_small: picture('medal_small.png'),
  medal_big: picture('medal_big.png'),
  ara_icon: picture('ara_icon.png'),
};
