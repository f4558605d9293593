/*
 * Opens a map at zoom 18 that either of two messages wipes clean.
 */
import type { MapMessage } from '../../MapMessage';

import { openMap } from '../openMap';

interface Clear extends MapMessage {
  action: 'clear_map' | 'driving_search';
}

openMap<Clear>({ zoom: 18 }, (map) => {
  const clear = () => map.clearMap();
  return { clear_map: clear, driving_search: clear };
});
