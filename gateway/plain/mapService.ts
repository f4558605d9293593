/*
 * Answers weather, distance and place queries in the map platform's form, from the city's own
 * stops and landmarks. A request is matched by its exact path, then its key is compared with the
 * one in the app's development settings, and only then does the operation run. What it returns is
 * merged into the success answer.
 */
import settings from '../../src/app/settings/development.json';
import { byDistance } from '../city/directions';
import { landmarks } from '../city/landmarks';
import { distance, toDegrees, toPlace, type Place } from '../city/places';
import { stops } from '../city/plan';
import { json, type Answer, type Request } from '../exchange';

/** Points are written "longitude,latitude". */
function readPoint(text: string): Place {
  // Longitude comes first in the text but second in toPlace. A part that is absent is passed on as
  // NaN.
  const [longitude, latitude] = text.split(',').map(Number);
  return toPlace(latitude ?? NaN, longitude ?? NaN);
}

function writePoint(place: Place): string {
  const { gCJ02Lng, gCJ02Lat } = toDegrees(place);
  return `${gCJ02Lng.toFixed(6)},${gCJ02Lat.toFixed(6)}`;
}

type Query = (key: string) => string;

const weather = (query: Query) => ({
  lives: [{ city: query('city'), weather: '晴', temperature: '22' }],
});

/**
 * Several origins come in one text, parted by "|"; each gets an id counted from 1, in the order
 * asked.
 */
const distances = (query: Query) => ({
  results: query('origins')
    .split('|')
    .map((origin, index) => ({
      origin_id: String(index + 1),
      distance: String(Math.round(distance(readPoint(origin), readPoint(query('destination'))))),
    })),
});

const allPlaces = [
  ...stops.map((stop) => ({ ...stop, address: `${stop.name}公交站旁` })),
  ...landmarks,
];

function places(query: Query) {
  // Pages count from 1: with 10 to a page, page 2 takes positions 10 to 19 of the filtered list.
  // An absent number reads as 0 and leaves the page empty.
  const [size, page] = [Number(query('page_size')), Number(query('page_num'))];
  const found = byDistance(readPoint(query('location')), allPlaces)
    .filter(({ name }) => name.includes(query('keywords').trim()))
    .slice((page - 1) * size, page * size);
  return {
    pois: found.map((place) => ({
      name: place.name,
      address: place.address,
      location: writePoint(place),
    })),
  };
}

const operations: Record<string, (query: Query) => object> = {
  '/map/v3/weather/weatherInfo': weather,
  '/map/v3/distance': distances,
  '/map/v5/place/text': places,
};

/** The map platform's web service. It refuses in a form of its own. */
export function mapService({ path, query }: Request): Answer {
  const operation = operations[path];
  if (!operation) return json({ status: '0', info: 'SERVICE_NOT_AVAILABLE' });
  if (query.get('key') !== settings.amap.web)
    return json({ status: '0', info: 'INVALID_USER_KEY' });
  // An absent parameter reaches the operation as an empty text, so operations need no check for
  // null.
  return json({ status: '1', info: 'OK', ...operation((key) => query.get(key) ?? '') });
}
