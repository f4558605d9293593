/*
 * Converts between the city's places and the map script's positions, and projects a place onto the
 * world's map.
 */
import { toDegrees, toPlace, type Place } from '../city/places';

import { LngLat } from './LngLat';
import { project, type Spot } from './projection';

/**
 * The argument order turns round here: `toPlace` takes the latitude first.
 */
export const toCityPlace = ({ lng, lat }: LngLat): Place => toPlace(lat, lng);

export function fromCityPlace(place: Place): LngLat {
  const { gCJ02Lng, gCJ02Lat } = toDegrees(place);
  return new LngLat(gCJ02Lng, gCJ02Lat);
}

export const spotOf = (place: Place): Spot => project(fromCityPlace(place));
