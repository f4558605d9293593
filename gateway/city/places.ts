/** Metres east and north of the city's centre. */
export interface Place {
  x: number;
  y: number;
}

const CENTRE = { latitude: 30, longitude: 120 };
export const METRES_PER_DEGREE = { latitude: 111_320, longitude: 96_490 };

export const distance = (a: Place, b: Place): number => Math.hypot(b.x - a.x, b.y - a.y);

export const toPlace = (latitude: number, longitude: number): Place => ({
  x: (longitude - CENTRE.longitude) * METRES_PER_DEGREE.longitude,
  y: (latitude - CENTRE.latitude) * METRES_PER_DEGREE.latitude,
});

/** A place as the app reads it, in degrees. */
export const toDegrees = ({ x, y }: Place) => ({
  gCJ02Lat: CENTRE.latitude + y / METRES_PER_DEGREE.latitude,
  gCJ02Lng: CENTRE.longitude + x / METRES_PER_DEGREE.longitude,
});
