/** The colours of all pictures. A `Pale` colour is the ground on which its strong one lies. */
export const red = '#C7000A';
export const redPale = '#FBE9EA';
export const orange = '#F07B1A';
export const orangePale = '#FEF0E3';
export const green = '#1F9D6B';
export const greenPale = '#E5F5EE';
export const blue = '#2B78E4';
export const bluePale = '#E7F0FD';

export const ink = '#333333';
export const grey = '#999999';
export const greyPale = '#F2F3F5';
export const white = '#FFFFFF';
