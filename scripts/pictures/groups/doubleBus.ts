import { red, white } from '../palette';
import { disc } from '../parts';
import { picture } from '../picture';

/** Ends the fill of a progress track. */
const dot = (colour: string) => picture(14, 14, disc(7, 7, 7, colour), disc(7, 7, 3.5, white));

export const pictures = {
  dot: dot(red),
  dot_disable: dot('#B2B2B2'),
};
