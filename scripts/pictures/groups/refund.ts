import { blue, bluePale, grey, red, redPale } from '../palette';
import { tile } from '../parts';
import { icon } from '../picture';

export const pictures = {
  ptgj_ic: tile('qrcode', red, redPale),
  stk_ic: tile('credit-card', blue, bluePale),
  dzgj_ic: tile('bus', grey, '#E6E8EB'),
  sel_ic: icon('filled/circle-check', 22, red),
  nosel_ic: icon('circle', 22, '#C4C7CC'),
  suo_ic: icon('lock', 22, grey),
  list: icon('list-details', 16, red, 1.3),
};
