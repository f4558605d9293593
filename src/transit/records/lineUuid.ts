/** A `lineUuid` names one direction of a line: "12_0" is line 12 on its way out. */

export type LineDirection = '0' | '1';

/** Both directions share it; favourites go by it. */
export const lineIdOf = (lineUuid: string): string => lineUuid.split('_')[0]!;

export const directionOf = (lineUuid = ''): LineDirection =>
  lineUuid.split('_')[1] === '1' ? '1' : '0';

export const otherDirection = (direction: LineDirection): LineDirection =>
  direction === '0' ? '1' : '0';

export const inDirection = (lineUuid: string, direction: LineDirection): string =>
  `${lineIdOf(lineUuid)}_${direction}`;

/** These lines are known under either direction, and open in the first. */
const alwaysFirst = ['47', '48'];

/** The direction in which a screen begins that is asked for this line. */
export const openingDirection = (lineUuid = ''): LineDirection =>
  alwaysFirst.includes(lineIdOf(lineUuid)) ? '0' : directionOf(lineUuid);
