/*
 * Wraps finished pictures of other groups in a filter that takes out their colour, for the grey
 * display mode. Size and other properties are copied, and the filter covers exactly the picture's
 * width and height.
 */
import type { Picture } from '../picture';

import { pictures as common } from './common';
import { pictures as home } from './home';
import { pictures as maintab } from './maintab';

/** The same drawing without its colours, for the grey display mode. */
const withoutColour = (picture: Picture): Picture => ({
  ...picture,
  svg: `<filter id="grey" filterUnits="userSpaceOnUse" x="0" y="0" width="${picture.width}" height="${picture.height}" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#grey)">${picture.svg}</g>`,
});

/**
 * A picture redrawn in its own group changes here too. The names needn't match: `Feedback` is made
 * from `common.feedback`.
 */
export const pictures = {
  activeline: withoutColour(home.activeline),
  afficheNav: withoutColour(home.afficheNav),
  Feedback: withoutColour(common.feedback),
  home_active: withoutColour(maintab.home_active),
  luxian_active: withoutColour(maintab.luxian_active),
  mine_active: withoutColour(maintab.mine_active),
  qrcodebtn: withoutColour(maintab.qrcodebtn),
  station: withoutColour(home.station),
  TravelActivity: withoutColour(maintab.TravelActivity),
};
