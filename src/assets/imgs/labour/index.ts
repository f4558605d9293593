/*
 * Gathers four packaged pictures, which need no network to show.
 */
import { packaged } from '../pictures';

export const labour = packaged({
  dbj: require('./dbj.png'),
  hook_icon: require('./hook_icon.png'),
  lament: require('./lament.png'),
  step_icon: require('./step_icon.png'),
});
