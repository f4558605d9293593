/*
 * Gathers two packaged icons under the names of their files.
 */
import { packaged } from '../pictures';

export const newYear = packaged({
  refresh_icon: require('./refresh_icon.png'),
  history_icon: require('./history_icon.png'),
});
