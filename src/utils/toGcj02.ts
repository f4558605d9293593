interface Point {
  latitude: number;
  longitude: number;
}

/** The ellipsoid on which GCJ-02 is defined: half its longer axis, and its eccentricity squared. */
const AXIS = 6378245;
const ECCENTRICITY = 0.006693421622965943;

/** GCJ-02 shifts positions in this box only. */
const isShifted = ({ latitude, longitude }: Point) =>
  longitude > 73.66 && longitude < 135.05 && latitude > 3.86 && latitude < 53.55;

const sin = (turns: number) => Math.sin(turns * Math.PI);

const ripple = (x: number) => (20 * sin(6 * x) + 20 * sin(2 * x)) * (2 / 3);

const shiftNorth = (x: number, y: number) =>
  -100 +
  2 * x +
  3 * y +
  0.2 * y * y +
  0.1 * x * y +
  0.2 * Math.sqrt(Math.abs(x)) +
  ripple(x) +
  (20 * sin(y) + 40 * sin(y / 3)) * (2 / 3) +
  (160 * sin(y / 12) + 320 * sin(y / 30)) * (2 / 3);

const shiftEast = (x: number, y: number) =>
  300 +
  x +
  2 * y +
  0.1 * x * x +
  0.1 * x * y +
  0.1 * Math.sqrt(Math.abs(x)) +
  ripple(x) +
  (20 * sin(x) + 40 * sin(x / 3)) * (2 / 3) +
  (150 * sin(x / 12) + 300 * sin(x / 30)) * (2 / 3);

/** Satellites give WGS-84 positions; maps and servers here work with GCJ-02, some 500 m off. */
export function toGcj02(point: Point): Point {
  if (!isShifted(point)) return point;
  const { latitude, longitude } = point;
  const [x, y] = [longitude - 105, latitude - 35];
  const radians = (latitude / 180) * Math.PI;
  const flattening = 1 - ECCENTRICITY * Math.sin(radians) ** 2;
  const metresNorth = (AXIS * (1 - ECCENTRICITY)) / flattening ** 1.5;
  const metresEast = (AXIS / Math.sqrt(flattening)) * Math.cos(radians);
  const degrees = (metres: number, radius: number) => ((metres / radius) * 180) / Math.PI;
  return {
    latitude: latitude + degrees(shiftNorth(x, y), metresNorth),
    longitude: longitude + degrees(shiftEast(x, y), metresEast),
  };
}
