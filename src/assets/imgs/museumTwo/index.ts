/*
 * Gives three hosted addresses as strings, for use as a uri.
 */
import { remote } from '../pictures';

export const museumTwo = {
  top_bg: remote('bus_act/museumTwo/top_bg.png'),
  item: remote('bus_act/museumTwo/item.png'),
  puzzle_icon: remote('bus_act/museumTwo/puzzle_icon.png'),
};
