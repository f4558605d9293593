/*
 * Gathers five packaged pictures, each keyed by its file name.
 */
import { packaged } from '../pictures';

export const seriesActivities = packaged({
  dbj: require('./dbj.png'),
  egg: require('./egg.png'),
  ydk: require('./ydk.png'),
  wdk: require('./wdk.png'),
  bk: require('./bk.png'),
});
