import { markup, type Markup } from '@/utils/markup';

import { busPicture } from './pageSettings';

/** What station markers are made of. Their looks are in mapStyle.ts. */

export const ring = markup`<i class="ring"></i>`;

export const picture = (address: string, width: number, height: number, alt = ''): Markup =>
  markup`<img src="${address}" width="${width}" height="${height}" alt="${alt}" draggable="false">`;

/** The sign of the station that a screen is about. */
export const stationSign = (): Markup => picture(busPicture('bus_station.png'), 18, 18);

/**
 * A sign whose middle lies on the station, with the name to its right. `look` holds further classes:
 * "raised" above the line, "bare" without a visible name, "not-served".
 */
export const namedStation = (
  sign: Markup,
  name?: string | null,
  notice?: Markup,
  look = '',
): Markup =>
  markup`<div class="station ${look}">${sign}<div class="name">${name}${notice}</div></div>`;

/** From a station to the corner of its sign's box. */
export const STATION_OFFSET: [number, number] = [-9, -9];

/** Where cards are sold and charged. */
export const cardPoint = (name?: string | null): Markup => {
  const address = `${window.pageSettings.objectStorage}/imgs/chongzhizhandianicon.png`;
  return markup`<div class="card-point">${picture(address, 16, 18)}<div class="tag">${name}</div></div>`;
};

export const CARD_POINT_OFFSET: [number, number] = [-8, -18];
