/*
 * Draws stand-alone SVG pictures from a request's path and query, without reading image files. The
 * svg function wraps drawn content in a sized document and sets the content type, and the other
 * drawing functions here build their answers through it.
 */
import { text, type Answer, type Request } from '../exchange';

/**
 * The view box equals the size, so one drawing unit is one pixel and callers can place things in
 * pixels.
 */
export const svg = (width: number, height: number, content: string): Answer =>
  text(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
    'image/svg+xml',
  );

/**
 * Keyed by file name without folder or extension, so the same name in two folders gets the same
 * label.
 */
const labels: Record<string, string> = {
  ActivityListPage: '领券活动 天天有',
  CouponAdsPage: '沿线好店 优惠多多',
  CouponsActivityPage2: '出行好礼 免费领',
  ElderlyCardDetailPage: '我的敬老乘车码',
  ElderlyProtocolPage: '申请敬老乘车码',
  NursingGuidePage: '家庭卡 家人的卡一起管',
  FirstDoubleBusPage: '双层巴士 畅行澈港',
  assistant: '出行智能体 有问必答',
  banner: '文明乘车 安全出行',
  cardBack: '背面 No.3000880012345678',
  cardFront: '正面 卡号在左下角',
  goddessDay: '女神节 好礼相送',
  myPrizes: '我的奖品 待领取',
  charter: '包车出行',
  receipt: '扣款凭证',
  staffMall: '员工内购 包邮到家',
  share: '澈港公交',
};

/** A tile in the brand's colours with the picture's label, else its file name. */
export function picture({ path, query }: Request): Answer {
  // Keeps only ASCII letters, digits, "_" and "-", so a name shown for want of a label needs no
  // escaping in the SVG.
  const name = /([\w-]+)\.\w+$/.exec(path)?.[1] ?? '';
  // A height that is absent, zero or not a number falls back to 136.
  const height = Number(query.get('height')) || 136;
  return svg(
    343,
    height,
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="#c7000a"/><stop offset="1" stop-color="#f2704a"/></linearGradient></defs>
    <rect width="343" height="136" fill="url(#g)"/>
    <circle cx="300" cy="20" r="70" fill="#fff" opacity=".12"/>
    <circle cx="40" cy="140" r="60" fill="#fff" opacity=".1"/>
    <text x="171" y="${height / 2 + 8}" fill="#fff" font-size="22" font-family="sans-serif" text-anchor="middle">${labels[name] ?? name}</text>`,
  );
}

/** The premium line's entry on the home tab, in the look of its neighbours. */
export const specialLineIcon = (): Answer =>
  svg(
    132,
    132,
    `<rect width="132" height="132" rx="45" fill="#fbe9ea"/>
    <text x="66" y="86" fill="#c7000a" font-size="58" font-weight="bold" font-family="sans-serif" text-anchor="middle">24</text>`,
  );

/** A landscape for the slider puzzle, in other colours for each of the numbers 1 to 12. */
export function captcha({ query }: Request): Answer {
  // Steps of 30 degrees spread twelve numbers over the whole colour circle: 3 gives hue 90 and
  // puts the sun at x = 150.
  const hue = Number(query.get('uuid')) * 30;
  // Each layer turns away from the same base hue, and the hills darken from 55% to 26% towards the
  // front, which keeps them apart in every variant.
  const colour = (turn: number, light: number) => `hsl(${hue + turn} 60% ${light}%)`;
  return svg(
    580,
    290,
    `<rect width="580" height="290" fill="${colour(0, 80)}"/>
    <circle cx="${60 + hue}" cy="70" r="38" fill="${colour(60, 90)}"/>
    <path d="M0 190 L130 90 L230 180 L360 70 L580 220 V290 H0Z" fill="${colour(20, 55)}"/>
    <path d="M0 230 Q150 160 300 225 T580 210 V290 H0Z" fill="${colour(-30, 38)}"/>
    <path d="M90 290 q20 -90 60 -60 t90 20 t110 -10 t130 50Z" fill="${colour(-60, 26)}"/>`,
  );
}
