/*
 * Gathers packaged pictures: one dbj and a lit and an unlit picture for each number from 37 to 44.
 * A further number needs both files and two written-out entries, since Metro cannot follow
 * computed paths.
 */
import { packaged } from '../pictures';

export const janHalf = packaged({
  dbj: require('./dbj.png'),
  lit_37: require('./lit_37.png'),
  unlit_37: require('./unlit_37.png'),
  lit_38: require('./lit_38.png'),
  unlit_38: require('./unlit_38.png'),
  lit_39: require('./lit_39.png'),
  unlit_39: require('./unlit_39.png'),
  lit_40: require('./lit_40.png'),
  unlit_40: require('./unlit_40.png'),
  lit_41: require('./lit_41.png'),
  unlit_41: require('./unlit_41.png'),
  lit_42: require('./lit_42.png'),
  unlit_42: require('./unlit_42.png'),
  lit_43: require('./lit_43.png'),
  unlit_43: require('./unlit_43.png'),
  lit_44: require('./lit_44.png'),
  unlit_44: require('./unlit_44.png'),
});
