/*
 * Draws the home page's pictures: the tiles of its grid, tab and notice marks, dialog grounds,
 * round jump buttons and the logos of cities. Four one-line helpers give the tiles their colours
 * by kind, so a new tile needs just a sign and the right helper. Larger drawings are constants,
 * some of them exported under two names. The grey display mode reuses several entries, which ties
 * their names to that group.
 */
import { cityIcon, cityMark, codeLogo, huaiting, lanhe, qiyuan, yanwu, yuao } from '../cities';
import { emptyPaper, emptyStop } from '../empty';
import {
  blue,
  bluePale,
  green,
  greenPale,
  grey,
  ink,
  orange,
  orangePale,
  red,
  redPale,
  white,
} from '../palette';
import { box, disc, raised, tag, tile } from '../parts';
import { chevron, icon, label, mark, picture } from '../picture';
import { appMark } from '../scenery';

// The grid's colours tell its kinds apart: rides, offers, help in daily life, the city.
const ride = (name: string) => tile(name, red, redPale);
const offer = (name: string) => tile(name, orange, orangePale);
const help = (name: string) => tile(name, blue, bluePale);
const visit = (name: string) => tile(name, green, greenPale);

/** Underlines the chosen tab. */
const underline = picture(
  24,
  6,
  '<path d="M2.5 1.8q9.5 4 19 0" fill="none" stroke="#C7000A" stroke-width="2.6" stroke-linecap="round"/>',
);

/** Joins a line's first stop and its last one. */
const path_bg = picture(
  10,
  44,
  '<path d="M5 8v28" stroke="#C4C7CC" stroke-width="2" stroke-dasharray="0.1 4.5" stroke-linecap="round"/>',
  disc(5, 5, 4, green),
  disc(5, 39, 4, red),
  disc(5, 5, 1.5, white),
  disc(5, 39, 1.5, white),
);

/** Heads the strip of notices. */
const afficheNav = picture(
  58,
  22,
  mark('speakerphone', 10, 11, { size: 19, colour: red }),
  label('公告', 22, 16.5, { size: 16, colour: red, anchor: 'start' }),
);

/**
 * A stamp: two rings and a word, tilted by 18 degrees anticlockwise about the centre. Opacity is
 * set on the group, so the stamp fades as one and what lies below shines through evenly. The outer
 * ring reaches 29 units from the centre, within the 32 available.
 */
const useOver = picture(
  64,
  64,
  `<g transform="rotate(-18 32 32)" opacity="0.75"><circle cx="32" cy="32" r="28" fill="none" stroke="${grey}" stroke-width="2"/><circle cx="32" cy="32" r="23.5" fill="none" stroke="${grey}" stroke-width="0.8"/>${label('已使用', 32, 37, { size: 14, colour: grey })}</g>`,
);

/** The dialog that asks for the position, and the map that stands out above it. */
const lc_modal = picture(300, 225, box(0, 0, 300, 225, 16, white));
/**
 * Painted from the ground up: the map, its tinted part and road, the pin's shadow, the pin, then
 * the bus on a white disc. The pin's tip at y 108 rests on the shadow centred at 109, and the disc
 * shares the centre of the pin's round head, 82.5, 49. Moving the pin means moving all of these.
 */
const lc_bg = picture(
  165,
  145,
  '<path d="M82.5 84L150 108L82.5 134L15 108z" fill="#FFFFFF" stroke="#F3D9DA" stroke-width="2" stroke-linejoin="round"/>',
  '<path d="M82.5 84L105 92L37.5 117L15 108z" fill="#FBE9EA"/><path d="M60 126L127 100" stroke="#F3C6C9" stroke-width="6"/>',
  '<ellipse cx="82.5" cy="109" rx="17" ry="6.5" fill="#E9B4B8"/>',
  `<path d="M82.5 108C66 87 50 71 50 49a32.5 32.5 0 0 1 65 0c0 22 -16 38 -32.5 59z" fill="${red}"/>`,
  disc(82.5, 49, 20, white),
  mark('filled/bus-front', 82.5, 49, { size: 25, colour: red }),
);

/** The paper on which a notice is written. */
const msgnewbg = picture(
  363,
  369,
  raised(box(8, 8, 347, 353, 14, white), 1.5, 0.1),
  '<path d="M309 8h32a14 14 0 0 1 14 14v32z" fill="#FBE9EA"/>',
);

/**
 * The head is painted after the needle and ends at y 21, so it hides the needle's first 3 units
 * and no gap shows. The needle's lower end meets the middle of the shadow at y 29.
 */
const pushpin = picture(
  28,
  32,
  '<ellipse cx="14" cy="29" rx="6" ry="2" fill="#00000022"/><path d="M14 18v11" stroke="#9AA1AB" stroke-width="2" stroke-linecap="round"/>',
  disc(14, 11, 10, red),
  disc(10.5, 7.5, 3, '#E4666C'),
);

/**
 * The pale band repeats the corner radius of 14 and ends in a straight edge at y 46. The sign, 34
 * high around y 24, covers 7 to 41 and so stays inside it.
 */
const customer_service_bg = picture(
  345,
  230,
  box(0, 0, 345, 230, 14, white),
  `<path d="M0 14a14 14 0 0 1 14 -14h317a14 14 0 0 1 14 14v32H0z" fill="${redPale}"/>`,
  mark('message-question', 312, 24, { size: 34, colour: '#F0B9BC', line: 2 }),
);

/** A round button that jumps within the page. */
const jump = (name: string, caption: string) =>
  picture(
    54,
    54,
    raised(disc(27, 27, 22, white)),
    mark(name, 27, 21, { size: 18, colour: red }),
    label(caption, 27, 39.5, { size: 9.5, colour: red }),
  );

/**
 * `activeline` and `activeline2` are one and the same drawing, so a change to `underline` shows in
 * both. The logos for codes place the app's mark and the city's mark with the same numbers (19,
 * 19, 32), which lets one stand in for the other without a shift. `jump` puts its sign at y 21,
 * above the disc's centre of 27, to leave room for the caption at 39.5; the disc narrows there, so
 * captions must stay short.
 */
export const pictures = {
  activeline: underline,
  luxiantiaozheng: icon('arrows-split-2', 28, red),
  msg: icon('bell', 24),
  notice: icon('speakerphone', 18, red),
  dingzhigongjiao2: icon('filled/calendar-event', 24, white),
  Experience: offer('sparkles'),
  Itinerary: ride('calendar-time'),
  zhandian: icon('station', 20, red),
  zhandianBlack: icon('station', 20),
  up: chevron('up', 14, grey),
  down: chevron('down', 14, grey),
  station: icon('station', 20, red),
  path_bg,
  png_logo: codeLogo(appMark(19, 19, 32)),
  refreshIcon: icon('refresh', 22, red),
  customer_service_bg,
  qrcodeIcomn: codeLogo(appMark(19, 19, 32)),
  empty2: emptyPaper('ticket'),
  afficheNav,
  exitIcon: icon('logout', 28, red),
  refreshIcon2: icon('refresh', 28, red),
  msgnewbg,
  pushpin,
  activeline2: underline,
  useOver,
  dingzhigongjiaoNew: ride('bus-front'),
  voiceIcon2New: help('volume'),
  contractCar: ride('car'),
  update: icon('refresh', 18, ink),
  ticketsIcon: icon('ticket', 20, red),
  Bottom: chevron('down', 12, white),
  Bottom_black: chevron('down', 12, ink),
  QYLogo: cityIcon(qiyuan),
  GJLogo: picture(36, 36, appMark(18, 18, 36)),
  onClick: icon('filled/circle-check', 20, red),
  unClick: icon('circle', 20, '#C4C7CC'),
  QYLogo2: codeLogo(cityMark(qiyuan, 19, 19, 32)),
  shopIcon: offer('building-store'),
  lostAny: help('luggage'),
  gobackIcon: icon('arrow-back-up', 24),
  CulturalTourism: visit('building-pavilion'),
  gjzc: offer('heart-handshake'),
  szdcg: visit('building-bank'),
  intelligentDriving: ride('steering-wheel'),
  cwjs: help('users'),
  smcg: ride('scan'),
  sjqdm: ride('id-badge-2'),
  fdnljs: help('calculator'),
  near_icon: jump('map-pin', '附近'),
  top_icon: jump('arrow-bar-to-up', '顶部'),
  ltx: help('messages'),
  no_near: emptyStop,
  lc_modal,
  lc_bg,
  wygj: ride('device-mobile-pin'),
  gwzc: ride('key'),
  ya_Logo: cityIcon(yuao),
  yw_Logo: cityIcon(yanwu),
  ht_Logo: cityIcon(huaiting),
  lh_Logo: cityIcon(lanhe),
  wenjuan: help('clipboard-list'),
  cxgh_tips: tag('新', 15, 14),
};
