/*
 * Gathers packaged pictures for a route on foot and by bus; bus_icon2 is a separate file.
 */
import { packaged } from '../pictures';

export const safety = packaged({
  bus_icon: require('./bus_icon.png'),
  bus_icon2: require('./bus_icon2.png'),
  direction: require('./direction.png'),
  navigation: require('./navigation.png'),
  start_point: require('./start_point.png'),
  walking: require('./walking.png'),
});
