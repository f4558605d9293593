/*
 * Holds one packaged picture as a group, reached by key.
 */
import { packaged } from '../pictures';

export const didiCoupon = packaged({
  dbj: require('./dbj.png'),
});
