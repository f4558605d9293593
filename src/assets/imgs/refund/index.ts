import { packaged } from '../pictures';

export const refund = packaged({
  dzgj_ic: require('./dzgj_ic.png'),
  list: require('./list.png'),
  nosel_ic: require('./nosel_ic.png'),
  ptgj_ic: require('./ptgj_ic.png'),
  sel_ic: require('./sel_ic.png'),
  stk_ic: require('./stk_ic.png'),
  suo_ic: require('./suo_ic.png'),
});
