/*
 * Gathers packaged pictures; home, luxian and mine each have an _active partner, while qianbao has
 * none. Code that builds such a key must allow for that.
 */
import { packaged } from '../pictures';

export const maintab = packaged({
  home: require('./home.png'),
  home_active: require('./home_active.png'),
  luxian: require('./luxian.png'),
  luxian_active: require('./luxian_active.png'),
  qianbao: require('./qianbao.png'),
  mine: require('./mine.png'),
  mine_active: require('./mine_active.png'),
  qrcodebtn: require('./qrcodebtn.png'),
  barbg: require('./barbg.png'),
  TravelActivity: require('./TravelActivity.png'),
  TravelDis: require('./TravelDis.png'),
});
