import { mapPage } from './mapPage';
import content from './page/plainMap/plainMap.html';

/** An empty map. */
export const getHtml = (): string =>
  mapPage({ content, version: '1.4.15', plugins: ['AMap.Driving'] });
