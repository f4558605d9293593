/*
 * Holds one packaged picture, which is available without a network.
 */
import { packaged } from '../pictures';

export const dragonBoat = packaged({
  dbj: require('./dbj.png'),
});
