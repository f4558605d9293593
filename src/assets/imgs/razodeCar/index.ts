/*
 * Gathers two packaged pictures; begonia uses this no_data file too.
 */
import { packaged } from '../pictures';

export const razodeCar = packaged({
  dbj: require('./dbj.png'),
  no_data: require('./no_data.png'),
});
