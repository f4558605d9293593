import { green, grey, red, white } from '../palette';
import { disc } from '../parts';
import { icon, mark, picture } from '../picture';

/** A bus on the officer's way, at the edge of its card. */
const bus_icon2 = picture(
  24,
  24,
  disc(12, 12, 12, red),
  mark('filled/bus-front', 12, 12, { size: 15, colour: white }),
);

export const pictures = {
  bus_icon: icon('filled/bus-front', 18, red),
  bus_icon2,
  direction: icon('arrow-guide', 16, grey),
  navigation: icon('filled/navigation', 14, red),
  start_point: icon('filled/map-pin', 24, green),
  walking: icon('walk', 18, grey),
};
