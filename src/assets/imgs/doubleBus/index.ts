import { packaged } from '../pictures';

export const doubleBus = packaged({
  dot: require('./dot.png'),
  dot_disable: require('./dot_disable.png'),
});
