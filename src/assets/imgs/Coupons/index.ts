/*
 * Gathers packaged coupon pictures under typed keys. Note that couponsbg and coupon_bg are two
 * different files, so the keys are not interchangeable.
 */
import { packaged } from '../pictures';

export const Coupons = packaged({
  bus: require('./bus.png'),
  busIcon: require('./busIcon.png'),
  changAnIcon: require('./changAnIcon.png'),
  CNcar: require('./CNcar.png'),
  couponsbg: require('./couponsbg.png'),
  mainBg: require('./mainBg.png'),
  allActiveOver: require('./allActiveOver.png'),
  modalBg: require('./modalBg.png'),
  closeIcon: require('./closeIcon.png'),
  coupon_bg: require('./coupon_bg.png'),
});
