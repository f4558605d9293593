import { myConfig } from '@/app/config';
import { settings } from '@/app/settings/settings';

import { exchangeText } from './http';
import type { Numeric } from './numeric';
import { parseAnswer } from './parseAnswer';

/** What every answer of the map's web service has. */
interface MapAnswer {
  /** "1" is success. */
  status: string;
  /** The service's own word on a failure. */
  info?: string | null;
}

export interface Weather {
  city: string;
  weather: string;
  temperature: string;
}

interface WeatherAnswer extends MapAnswer {
  lives?: Weather[] | null;
}

interface DistanceAnswer extends MapAnswer {
  /** `origin_id` is the place among the origins, from 1; `distance` in metres. */
  results?: { origin_id: string; distance: string }[] | null;
}

/** A place; points are written "longitude,latitude". */
export interface Place {
  name?: string | null;
  /** An empty list where there is none. */
  address?: string | [] | null;
  location?: string | null;
}

interface PlaceAnswer extends MapAnswer {
  pois?: Place[] | null;
}

interface PlaceQuery {
  /** A single blank searches for anything. */
  keywords: string;
  page_size: number;
  page_num: number;
  location: string;
}

const HOME_CITY = '澈港市';

async function ask<Answer extends MapAnswer>(
  path: string,
  query: Record<string, Numeric | boolean>,
): Promise<Answer> {
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  const address = `${settings.mapService}${path}?${pairs.join('&')}`;
  return parseAnswer(await exchangeText(address, {}, myConfig.request.timeout));
}

const key = myConfig.amapKey.web;

export const weatherInfo = ({ city }: { city: string }): Promise<WeatherAnswer> =>
  ask('/v3/weather/weatherInfo', { key, city, extensions: 'base' });

/** Straight-line distances; several origins are joined by "|". */
export const GMapgetDistance = (points: {
  origins: string;
  destination: string;
}): Promise<DistanceAnswer> => ask('/v3/distance', { ...points, key, type: '0' });

/** Places of the home city, nearest to `location` first. */
export const GetInputtipsNew = (query: PlaceQuery): Promise<PlaceAnswer> =>
  ask('/v5/place/text', { ...query, key, region: HOME_CITY, city_limit: true });
