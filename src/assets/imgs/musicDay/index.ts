/*
 * Gathers two packaged pictures, each bundled from this folder.
 */
import { packaged } from '../pictures';

export const musicDay = packaged({
  dbj: require('./dbj.png'),
  start_bj1: require('./start_bj1.png'),
});
