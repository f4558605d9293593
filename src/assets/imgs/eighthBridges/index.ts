/*
 * Holds a single packaged icon, bundled with the app.
 */
import { packaged } from '../pictures';

export const eighthBridges = packaged({
  close_icon: require('./close_icon.png'),
});
