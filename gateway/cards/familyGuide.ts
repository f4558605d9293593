/*
 * Draws the posters that explain how to link a relative's card, and gives out their addresses as
 * adverts and hints. An address holds the poster's index, which `guidePicture` reads back from the
 * path. The order of `posters` therefore matters: 0 and 1 are the adverts, 2 and 3 the steps among
 * the hints.
 */
import type { FamilyCardHint } from '../../src/api/familyCard';
import type { HomeAdvert } from '../../src/api/universal';
import type { Answer, Request } from '../exchange';
import { svg } from '../plain/pictures';
import type { Call } from '../service';

export const GUIDE_PICTURES = '/images/familyGuide/';

const GUIDE_PLACE = 8;

const posters = [
  { title: '家人的卡 一起管理', line: '父母和孩子的公交卡，都在这里', height: 400 },
  { title: '每次乘车 心中有数', line: '最近30天的行程随时可查', height: 400 },
  { title: '第一步', line: '选择要关联的家人', height: 120 },
  { title: '第二步', line: '填写卡号和持卡人信息', height: 120 },
];

const address = (index: number) => `${GUIDE_PICTURES}${index}.svg`;

export function guidePicture({ path }: Request): Answer {
  // `parseInt` stops at the dot, so "2.svg" gives 2. An index outside the list, or no number at
  // all, falls back to the first poster.
  const { title, line, height } =
    posters[parseInt(path.slice(GUIDE_PICTURES.length))] ?? posters[0]!;
  const text = (words: string, y: number, size: number) =>
    `<text x="165" y="${y}" font-size="${size}" fill="#c7000a" font-family="sans-serif" text-anchor="middle">${words}</text>`;
  return svg(
    330,
    height,
    `<rect width="330" height="${height}" rx="12" fill="#fbe9ea"/>
    <circle cx="310" cy="10" r="${height / 3}" fill="#f7d6d8"/>
    ${text(title, height / 2 - 6, 28)}${text(line, height / 2 + 28, 17)}`,
  );
}

export const guideHints: FamilyCardHint[] = [
  { type: 1, name: '可以关联哪些卡', content: '父母的老年公交卡和孩子的护学公交卡。' },
  { type: 2, content: address(2) },
  { type: 1, name: '关联以后', content: '可以查看家人最近30天的乘车记录，并为钱包充值。' },
  { type: 2, content: address(3) },
];

/**
 * The comparison is strict: a `showPlace` sent as the text "8" gets an empty list.
 */
export const guideAdverts = ({ data }: Call): HomeAdvert[] =>
  data.showPlace === GUIDE_PLACE ? [0, 1].map((id) => ({ id, imageUrl: address(id) })) : [];
