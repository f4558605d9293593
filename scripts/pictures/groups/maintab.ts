/*
 * Draws the tab bar: its raised ground, the round button in the middle and a pair of signs for
 * each tab.
 */
import { red, white } from '../palette';
import { disc, raised } from '../parts';
import { icon, mark, picture } from '../picture';

/** The white ground of the tab bar, which rises around the ride-code button in its middle. */
const barbg = picture(
  375,
  84,
  raised(
    '<path d="M-9 30H140c11 0 13 -6 19 -13c7 -8 17 -13 28.5 -13s21.5 5 28.5 13c6 7 8 13 19 13H384V99H-9z" fill="#fff"/>',
    -1,
    0.1,
  ),
);

/**
 * The radius of 28 leaves 7 free on each side.
 */
const qrcodebtn = picture(
  70,
  70,
  raised(disc(35, 35, 28, red), 2, 0.22),
  mark('qrcode', 35, 35, { size: 34, colour: white, line: 2.4 }),
);

/**
 * A chosen tab differs by its filled red sign at the same size of 26, so the row does not shift.
 * `TravelDis` and `TravelActivity` are such a pair as well.
 */
export const pictures = {
  home: icon('home', 26),
  home_active: icon('filled/home', 26, red),
  luxian: icon('route', 26),
  luxian_active: icon('filled/route', 26, red),
  TravelDis: icon('gift', 26),
  TravelActivity: icon('filled/gift', 26, red),
  mine: icon('user', 26),
  mine_active: icon('filled/user', 26, red),
  qrcodebtn,
  barbg,
  qianbao: icon('wallet', 26, white, 2),
};
