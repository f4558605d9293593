import { mapPage } from '@/maps/mapPage';

import content from './page/clockMap.html';

export interface ClockMapCommand {
  action: 'set_stations' | 'set_districts';
}

/** The map of the stations where a card has clocked in, and of the districts that it has covered. */
export const ClockCardMap = (): string =>
  mapPage({ content, version: '1.4.15', plugins: ['AMap.DistrictLayer'] });
