/*
 * Draws the pictures of the personal pages: header, avatars, staff portraits, menu signs, payment
 * marks, a code card and a licence sheet. Builders fix the size and layout of each family, and the
 * table at the end hands them a sign, a text or colours. Larger single pictures are put together
 * from layers, where a later argument is painted over an earlier one, so the order of arguments
 * matters. Ids of clips, masks and gradients are referred to within the same picture.
 */
import { cityMark, qiyuan } from '../cities';
import { grey, greyPale, ink, orange, red, redPale, white } from '../palette';
import { box, disc, initial, pill } from '../parts';
import { chevron, icon, label, mark, picture } from '../picture';
import { appMark, busSide, city } from '../scenery';

/**
 * Shared by the plain initials and by the masked `Alipay_Icon`, so they stay the same blue.
 */
const alipay = '#1677FF';
/**
 * Also colours the tick of `listTwo`, so a change here reaches beyond the initials.
 */
const wechat = '#1FB35C';
const douyin = '#1F2329';

/** The account card's ground, which fades into whatever lies below it. */
const headerbg = picture(
  375,
  220,
  '<linearGradient id="fade" x1="0" x2="0" y1="0" y2="1"><stop stop-color="#FADCDD"/><stop offset="1" stop-color="#FADCDD" stop-opacity="0"/></linearGradient>',
  '<rect width="375" height="220" fill="url(#fade)"/>',
  city({ x: 172, y: 132, width: 210 }, '#F6D0D2', '#F2C3C6', '#EAB3B7'),
  '<path d="M182 133.5h200" stroke="#EAB3B7" stroke-width="2.5" stroke-linecap="round"/>',
  busSide({ x: 296, y: 109, width: 54 }),
);

/** Head and shoulders in a round frame. */
const avatar = (ground: string, figure: string) =>
  picture(
    60,
    60,
    '<clipPath id="round"><circle cx="30" cy="30" r="30"/></clipPath>',
    `<g clip-path="url(#round)">${disc(30, 30, 30, ground)}${disc(30, 24, 10, figure)}<ellipse cx="30" cy="56" rx="19" ry="18" fill="${figure}"/></g>`,
  );

/** Stands in for the photo on a staff card. */
const staff = (shirt: string, cap: string) =>
  picture(
    72,
    90,
    '<clipPath id="frame"><rect width="72" height="90" rx="8"/></clipPath>',
    `<g clip-path="url(#frame)"><rect width="72" height="90" fill="#EEF1F5"/>
      <path d="M8 94c0 -22 12 -32 28 -32s28 10 28 32z" fill="${shirt}"/><path d="M29 54h14v10l-7 7l-7 -7z" fill="#F0C5A5"/>
      <circle cx="36" cy="42" r="15" fill="#F7D3B8"/><path d="M20 37c-1 -14 7 -21 16 -21s17 7 16 21c-10 -4 -22 -4 -32 0z" fill="${cap}"/>
      <path d="M18 38c10 -5 26 -5 36 0" stroke="${ink}" stroke-width="3.5" stroke-linecap="round" fill="none"/><circle cx="36" cy="25" r="3" fill="#FFFFFF"/></g>`,
  );

/** The sign is left open, so that it stays readable when a screen tints the disc. */
const Alipay_Icon = picture(
  40,
  40,
  `<mask id="sign"><rect width="40" height="40" fill="#fff"/>${label('支', 20, 28, { size: 22, colour: '#000' })}</mask>`,
  `<g mask="url(#sign)">${disc(20, 20, 20, alipay)}</g>`,
);

/**
 * The red head repeats the card's corner radius of 14 and its width, 14 + 315 + 14 = 343;
 * otherwise white would show at the upper corners. It is 14 + 42 = 56 high, which puts the bus
 * sign at 28 in its middle.
 */
const myqrcodebg = picture(
  343,
  434,
  box(0, 0, 343, 434, 14, white),
  `<path d="M0 14a14 14 0 0 1 14 -14h315a14 14 0 0 1 14 14v42H0z" fill="${red}"/>`,
  mark('filled/bus-front', 30, 28, { size: 24, colour: white }),
  label('澈港公交', 50, 34, { size: 16, anchor: 'start' }),
);

/** A question and its answer, over the city. */
const question_bg = picture(
  375,
  190,
  box(0, 0, 375, 190, 0, redPale),
  city({ x: 172, y: 182, width: 210 }, '#F6D0D2', '#F2C3C6', '#EAB3B7'),
  box(0, 182, 375, 8, 0, '#F6D0D2'),
  busSide({ x: 280, y: 154, width: 64 }),
  box(92, 112, 84, 44, 14, white),
  `<path d="M150 154l14 13v-13z" fill="${white}"/>`,
  box(106, 126, 56, 5, 2.5, '#EAB3B7'),
  box(106, 138, 36, 5, 2.5, '#EAB3B7'),
  box(44, 66, 64, 56, 16, red),
  `<path d="M58 120v14l16 -14z" fill="${red}"/>`,
  mark('question-mark', 76, 94, { size: 40, colour: white, line: 2.6 }),
);

/**
 * The frame is inset by 0.75, half its stroke, so the line is not cut at the edge: 0.75 + 78.5 +
 * 0.75 = 80.
 */
const upload_img = picture(
  80,
  80,
  `<rect x="0.75" y="0.75" width="78.5" height="78.5" rx="8" fill="${greyPale}" stroke="#C9CED6" stroke-width="1.5" stroke-dasharray="5 4"/>`,
  mark('camera-plus', 40, 40, { size: 30, colour: grey, line: 1.8 }),
);

/**
 * The canvas stays 20 × 20 whatever the size, so both samples take up the same room. The text's y
 * moves down with the size to keep the letter near the middle: 14.81 for size 13 and 17.4 for size
 * 20.
 */
const letter = (size: number) =>
  picture(20, 20, label('A', 10, 10 + size * 0.37, { size, colour: ink }));

/**
 * The number comes as text because it is drawn as a label; the size of 14 suits a single digit in
 * a disc 24 wide.
 */
const numbered = (number: string) =>
  picture(24, 24, disc(12, 12, 12, red), label(number, 12, 17, { size: 14 }));

/**
 * A sign of 30 on a disc of 56. The ground is passed apart from the sign's colour, so each caller
 * has to choose two that contrast.
 */
const step = (name: string, colour: string, ground: string) =>
  picture(56, 56, disc(28, 28, 28, ground), mark(name, 28, 28, { size: 30, colour, line: 2 }));

/**
 * The mark is centred on half the height, 25.5, while the name is anchored at its start, so a
 * longer name grows to the right and can run out of the width of 160.
 */
const QYIcon = picture(
  160,
  51,
  cityMark(qiyuan, 26, 25.5, 40),
  label('岐原行', 56, 35, { size: 26, colour: ink, anchor: 'start' }),
);

const officialUser = picture(
  40,
  40,
  disc(20, 20, 20, white),
  mark('user-shield', 21, 20, { size: 27, colour: red, line: 2.2 }),
);

/** Holds the place of the operator's own document. */
const businessLicense = picture(
  375,
  530,
  box(0, 0, 375, 530, 0, '#FBF7EF'),
  '<rect x="14" y="14" width="347" height="502" rx="6" fill="none" stroke="#C9A86A" stroke-width="2"/><rect x="20" y="20" width="335" height="490" rx="3" fill="none" stroke="#C9A86A" stroke-width="0.8"/>',
  appMark(187.5, 82, 44),
  label('营业执照', 187.5, 150, { size: 34, colour: ink }),
  ...['名称', '类型', '法定代表人', '成立日期', '住所', '经营范围'].map((name, at) => {
    // Rows are 40 apart, from 206 for the first to 206 + 5 × 40 = 406 for the sixth. The note
    // below stands at 476, so one more row would fit at 446, but a second would land at 486, past
    // the note.
    const y = 206 + at * 40;
    // Name and rule are joined into one string because the spread hands `picture` one argument per
    // row. The rule starts at x 136, to the right of the name, and lies 3 below the name's own y.
    return (
      label(name, 48, y, { size: 14, colour: '#8A7A58', anchor: 'start', bold: false }) +
      `<path d="M136 ${y + 3}h190" stroke="#E2D6BC" stroke-width="1.5"/>`
    );
  }),
  label('示意图，以运营方公示的证照为准', 187.5, 476, { size: 12, colour: '#8A7A58', bold: false }),
);

/**
 * The dark, slightly thinner kind of menu sign; `common` is its red counterpart at the same size,
 * so the two can stand side by side.
 */
const row = (name: string) => icon(name, 28, ink, 1.7);
const common = (name: string) => icon(name, 28, red, 1.8);

/**
 * Several keys share one drawing: `wechatIcon` and `icon64_appwx_logo` are made by the same call,
 * as are `listOne` and `listThree` but for their sign. Where `initial` gets no size, its default
 * applies, while the keys with 64 ask for the larger one. The three avatars differ in colours
 * alone, so they can replace each other without a shift.
 */
export const pictures = {
  cjwt_icon: row('help-circle'),
  ccjl_icon: common('history'),
  gnyj_icon: row('bulb'),
  gywm_icon: row('info-circle'),
  kfzx_icon: row('headset'),
  set_icon: row('settings'),
  zfgl_icon: common('credit-card'),
  headerbg,
  loginavatar: avatar('#F7CFD1', red),
  loginavatar_new: avatar('#FCDDBF', orange),
  unloginavatar: avatar('#E9EBEE', '#B4BAC3'),
  qrcodeicon: icon('qrcode', 36, red, 2),
  scan: icon('scan', 36, red, 2),
  one: numbered('1'),
  two: numbered('2'),
  myqrcodebg,
  zfb_icon: initial('支', alipay),
  bi: icon('pencil', 16, grey),
  question_bg,
  question_icon: icon('filled/help-circle', 20, red),
  left_jt: chevron('left', 14, grey),
  right_jt: chevron('right', 14, grey),
  upload_img,
  biaozhunfontsize: letter(13),
  dafontsize: letter(20),
  zhifubao: initial('支', alipay, 64),
  Alipay_Icon,
  icon64_appwx_logo: initial('微', wechat),
  douyin_icon: initial('抖', douyin, 64),
  WePayLogo: initial('微', wechat, 64),
  officialUser,
  coupons: common('discount'),
  ticket: common('ticket'),
  refreshIcon: icon('refresh', 20, grey),
  readySingIn: pill('已签到', '#F3CDCE', '#A8555A'),
  QYIcon,
  wechatIcon: initial('微', wechat),
  listOne: step('writing-sign', red, redPale),
  listTwo: step('circle-check', wechat, '#E4F6EC'),
  listThree: step('arrow-back-up', red, redPale),
  toBottom: chevron('down', 14, grey),
  amazing: icon('alert-circle', 18, grey),
  szdck_icon: row('building-bank'),
  sjqdm: row('id-badge-2'),
  aqyqd: row('user-shield'),
  yggh: row('heart-handshake'),
  ygsc: row('shopping-bag'),
  driver_icon: staff('#2F5FA8', '#24497F'),
  driver_icon2: staff(orange, '#24497F'),
  skin_sel: icon('filled/circle-check', 22, red),
  businessLicense,
};
