/*
 * Gathers packaged pictures under the names of their files. Several come as counterparts, such as
 * up and down or left_line and right_line, and position_sel is a file of its own beside
 * position_icon.
 */
import { packaged } from '../pictures';

export const nursingMode = packaged({
  down: require('./down.png'),
  father_icon: require('./father_icon.png'),
  head: require('./head.png'),
  hx_card: require('./hx_card.png'),
  left_line: require('./left_line.png'),
  lnk_card: require('./lnk_card.png'),
  mom_icon: require('./mom_icon.png'),
  position_icon: require('./position_icon.png'),
  position_sel: require('./position_sel.png'),
  right: require('./right.png'),
  right_line: require('./right_line.png'),
  son_icon: require('./son_icon.png'),
  station_icon: require('./station_icon.png'),
  triangle_icon: require('./triangle_icon.png'),
  up: require('./up.png'),
});
