/*
 * Holds one packaged picture, bundled from this folder under dbj.
 */
import { packaged } from '../pictures';

export const clockIn520 = packaged({
  dbj: require('./dbj.png'),
});
