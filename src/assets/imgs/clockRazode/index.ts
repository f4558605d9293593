/*
 * Holds one packaged picture, separate from the dbj of razodeCar.
 */
import { packaged } from '../pictures';

export const clockRazode = packaged({
  dbj: require('./dbj.png'),
});
