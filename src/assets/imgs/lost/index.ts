/*
 * Gathers three packaged pictures, among them a red and a gray star.
 */
import { packaged } from '../pictures';

export const lost = packaged({
  redStar: require('./redStar.png'),
  grayStar: require('./grayStar.png'),
  toEvaluate: require('./toEvaluate.png'),
});
