/*
 * Gathers packaged pictures, mainly lit and unlit pairs numbered 65 to 73. Each path is written
 * out because Metro resolves require only from a literal string.
 */
import { packaged } from '../pictures';

/**
 * This one lies in the razodeCar folder, so moving or deleting it there breaks this group too.
 */
export const begonia = packaged({
  no_data: require('../razodeCar/no_data.png'),
  dbj: require('./dbj.png'),
  lit_65: require('./lit_65.png'),
  unlit_65: require('./unlit_65.png'),
  lit_66: require('./lit_66.png'),
  unlit_66: require('./unlit_66.png'),
  lit_67: require('./lit_67.png'),
  unlit_67: require('./unlit_67.png'),
  lit_68: require('./lit_68.png'),
  unlit_68: require('./unlit_68.png'),
  lit_69: require('./lit_69.png'),
  unlit_69: require('./unlit_69.png'),
  lit_70: require('./lit_70.png'),
  unlit_70: require('./unlit_70.png'),
  lit_71: require('./lit_71.png'),
  unlit_71: require('./unlit_71.png'),
  lit_72: require('./lit_72.png'),
  unlit_72: require('./unlit_72.png'),
  lit_73: require('./lit_73.png'),
  unlit_73: require('./unlit_73.png'),
});
