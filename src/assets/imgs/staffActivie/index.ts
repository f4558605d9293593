/*
 * Gathers packaged pictures, with separate backgrounds for the top, the bottom, the detail and the
 * modal.
 */
import { packaged } from '../pictures';

export const staffActivie = packaged({
  top_bg: require('./top_bg.png'),
  title_s: require('./title_s.png'),
  bottom_bg: require('./bottom_bg.png'),
  detail_bg: require('./detail_bg.png'),
  modal_bg: require('./modal_bg.png'),
  edit: require('./edit.png'),
});
