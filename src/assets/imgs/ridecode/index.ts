/*
 * Gathers packaged pictures, several of them logos under a short prefix. The entry loading_icon is
 * a GIF, the others are PNG files, so keep its extension when replacing it.
 */
import { packaged } from '../pictures';

export const ridecode = packaged({
  chengche_record: require('./chengche_record.png'),
  ditie: require('./ditie.png'),
  Tickets: require('./Tickets.png'),
  gongjiao: require('./gongjiao.png'),
  xwgj: require('./xwgj.png'),
  logo: require('./logo.png'),
  loading_icon: require('./loading_icon.gif'),
  lh_logo: require('./lh_logo.png'),
  xw_logo: require('./xw_logo.png'),
  ya_logo: require('./ya_logo.png'),
  yw_logo: require('./yw_logo.png'),
  ht_logo: require('./ht_logo.png'),
  wallet: require('./wallet.png'),
});
