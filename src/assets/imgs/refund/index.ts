/*
 * Gathers packaged pictures. The steps clz and wc each have a plain and a _no_step file, while
 * kssq has only kssq_step, so a key made by adding _no_step does not exist for it. Likewise sel_ic
 * pairs with nosel_ic.
 */
import { packaged } from '../pictures';

export const refund = packaged({
  clz_no_step: require('./clz_no_step.png'),
  clz_step: require('./clz_step.png'),
  copy: require('./copy.png'),
  dzgj_ic: require('./dzgj_ic.png'),
  jt1: require('./jt1.png'),
  kssq_step: require('./kssq_step.png'),
  list: require('./list.png'),
  nosel_ic: require('./nosel_ic.png'),
  ptgj_ic: require('./ptgj_ic.png'),
  sc_ic: require('./sc_ic.png'),
  sel_ic: require('./sel_ic.png'),
  stk_ic: require('./stk_ic.png'),
  suo_ic: require('./suo_ic.png'),
  tip_icon: require('./tip_icon.png'),
  tips: require('./tips.png'),
  tkcg_bg: require('./tkcg_bg.png'),
  tkjd_top_img: require('./tkjd_top_img.png'),
  tksb_bg: require('./tksb_bg.png'),
  wc_no_step: require('./wc_no_step.png'),
  wc_step: require('./wc_step.png'),
});
