/*
 * Holds one packaged arrow, kept as a group like the others.
 */
import { packaged } from '../pictures';

export const msg = packaged({
  arrow_right: require('./arrow_right.png'),
});
