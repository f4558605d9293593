/*
 * Gathers packaged pictures, five of which share their keys with maintab, such as home_active and
 * qrcodebtn. The files are separate, so replacing one leaves the other unchanged.
 */
import { packaged } from '../pictures';

export const gray = packaged({
  activeline: require('./activeline.png'),
  afficheNav: require('./afficheNav.png'),
  Feedback: require('./Feedback.png'),
  home_active: require('./home_active.png'),
  luxian_active: require('./luxian_active.png'),
  mine_active: require('./mine_active.png'),
  qrcodebtn: require('./qrcodebtn.png'),
  station: require('./station.png'),
  TravelActivity: require('./TravelActivity.png'),
});
