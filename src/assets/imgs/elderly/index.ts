/*
 * Gathers four packaged pictures, with separate ones for error and sucess.
 */
import { packaged } from '../pictures';

export const elderly = packaged({
  elderly_head: require('./elderly_head.png'),
  error: require('./error.png'),
  new_bg: require('./new_bg.png'),
  sucess: require('./sucess.png'),
});
