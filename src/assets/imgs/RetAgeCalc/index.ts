/*
 * Maps keys to packaged pictures; title and title2 are separate files.
 */
import { packaged } from '../pictures';

export const retAgeCalc = packaged({
  bg: require('./bg.png'),
  calc_icon: require('./calc_icon.png'),
  date_icon: require('./date_icon.png'),
  title: require('./title.png'),
  title2: require('./title2.png'),
});
