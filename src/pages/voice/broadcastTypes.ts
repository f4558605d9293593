/** Which lines of a station are announced: the values of the setting `broadcastType`. */
export const ALL_LINES = 1;
export const FAVOURITE_LINES = 2;
