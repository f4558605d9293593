/*
 * Gathers two packaged pictures, available without a network.
 */
import { packaged } from '../pictures';

export const womenDay = packaged({
  dbj: require('./dbj.png'),
  charm_icon: require('./charm_icon.png'),
});
