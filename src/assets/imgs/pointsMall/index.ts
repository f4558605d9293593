/*
 * Gathers packaged pictures under typed keys, so a misspelt key fails at compile time. The pair
 * select and unSelect are separate files, and so are xgsp_icon and xgsp2_icon.
 */
import { packaged } from '../pictures';

export const pointsMall = packaged({
  cart_icon: require('./cart_icon.png'),
  add_icon: require('./add_icon.png'),
  sub_icon: require('./sub_icon.png'),
  delete_icon: require('./delete_icon.png'),
  sf_icon: require('./sf_icon.png'),
  address: require('./address.png'),
  ali_icon: require('./ali_icon.png'),
  close: require('./close.png'),
  select: require('./select.png'),
  suBg: require('./suBg.png'),
  suIcon: require('./suIcon.png'),
  unSelect: require('./unSelect.png'),
  xgsp2_icon: require('./xgsp2_icon.png'),
  xgsp_icon: require('./xgsp_icon.png'),
});
