/*
 * Gathers packaged pictures, with hide_pass and show_pass as two separate files for one control.
 */
import { packaged } from '../pictures';

export const loginreg = packaged({
  hide_pass: require('./hide_pass.png'),
  show_pass: require('./show_pass.png'),
  topheader: require('./topheader.png'),
  close_time: require('./close_time.png'),
  appleicon: require('./appleicon.png'),
});
