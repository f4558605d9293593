/*
 * Supplies the signs and city logos around the ride code, along with a loading ring whose frames
 * are stacked in one tall picture.
 */
import { busLogo, cityLogo, huaiting, lanhe, xiwan, yanwu, yuao } from '../cities';
import { red, redPale, white } from '../palette';
import { disc } from '../parts';
import { icon, mark, picture, type Picture } from '../picture';
import { appMark } from '../scenery';

/**
 * Twelve frames turn the arc by 30 degrees each, and a thirteenth would equal the first, so the
 * loop closes without a jump.
 */
const FRAMES = 12;
const SIZE = 32;

/** An arc that runs around a ring, on white because the format knows no soft edges. */
const loading_icon: Picture = {
  ...picture(
    SIZE,
    SIZE * FRAMES,
    ...Array.from({ length: FRAMES }, (_, frame) => {
      // Moves to the middle of the frame's own square, then turns: frame 3 lies at 3 × 32 + 16 =
      // 112 and is turned by 90 degrees. The 16 is half of `SIZE`.
      const turn = `translate(16 ${frame * SIZE + 16}) rotate(${(frame * 360) / FRAMES})`;
      // The ring reaches 12 + 1.5 = 13.5 from the middle, within the 16 a frame has, so it does
      // not spill into its neighbours.
      return `<g transform="${turn}" fill="none" stroke-width="3" stroke-linecap="round">${disc(0, 0, 16, white)}
        <circle r="12" stroke="${redPale}"/><path d="M0 -12a12 12 0 0 1 12 12" stroke="${red}"/></g>`;
    }),
  ),
  frames: FRAMES,
};

const wallet = picture(
  24,
  24,
  disc(12, 12, 12, red),
  mark('wallet', 12, 12, { size: 15, colour: white, line: 1.5 }),
);

export const pictures = {
  chengche_record: icon('history', 20),
  ditie: icon('filled/metro', 24, white),
  Tickets: icon('filled/ticket', 24, white),
  gongjiao: icon('filled/bus-front', 24, white),
  xwgj: icon('filled/bus', 24, white),
  logo: busLogo(appMark(21, 20, 32), '澈港'),
  loading_icon,
  lh_logo: cityLogo(lanhe),
  xw_logo: cityLogo(xiwan),
  ya_logo: cityLogo(yuao),
  yw_logo: cityLogo(yanwu),
  ht_logo: cityLogo(huaiting),
  wallet,
};
