import type { Destination } from './officerRoute';

/** What would end the name within the link, or add to the link. The map app takes the rest as it is. */
const SEPARATORS = /[\s&#%+]/g;

/** Opens the map app with the way from here. */
export const navigationLink = ({ name, lat, lng }: Destination): string =>
  'amapuri://route/plan/?sid=&slat=&slon=&sname=我的位置&did=' +
  `&dlat=${lat}&dlon=${lng}&dname=${(name ?? '').replace(SEPARATORS, encodeURIComponent)}&dev=0&t=2`;
