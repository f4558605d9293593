/*
 * Lists the skins a rider can choose from and switches between them. The list joins the fixed
 * holdings with the goddess skins, which count only when skinTerms gives terms for the call. The
 * choice itself is just a number in rider.skin, and withSort turns it into a mark on each record,
 * by which the default skin is found again.
 */
import type { Skin, UserSkin } from '../../src/api/skin';
import { skinTerms } from '../campaigns/goddessDay/skinGroup';
import { Refusal } from '../refusal';
import { accept, type Call, type Service } from '../service';

/** The one skin that has a ground only. */
const CLASSIC = 1;

const decorations = (address: (kind: string) => string): Partial<Skin> => ({
  skinUrlOne: address('above'),
  skinUrlThree: address('card'),
  skinUrlFour: address('left'),
  skinUrlFive: address('right'),
});

/**
 * All pictures of a skin lie in a folder named by its number, so the page of skin 5 is
 * /images/skins/5/page.png. CLASSIC leaves the decoration fields out altogether.
 */
const skin = (skinType: number, skinName: string, skinIntroduce: string): Skin => {
  const address = (kind: string) => `/images/skins/${skinType}/${kind}.png`;
  return {
    skinType,
    skinName,
    skinIntroduce,
    thumbnail: address('icon'),
    previewDiagram: address('preview'),
    skinUrlTwo: address('page'),
    ...(skinType === CLASSIC ? {} : decorations(address)),
    skinUrlNine: address('banner'),
    skinUrlTen: address('icon'),
  };
};

const forGood = { configType: 2 };
const forDays = (timeSpan: number, endTime: string) => ({ configType: 1, timeSpan, endTime });

/** What every rider has. */
const holdings: UserSkin[] = [
  { skinType: 1, ...forGood, tblSkinType: skin(1, '经典红', '澈港公交的老样子') },
  { skinType: 2, ...forGood, tblSkinType: skin(2, '江南春', '沿着河岸去上班') },
  {
    skinType: 3,
    ...forDays(12, '2027-06-30 23:59:59'),
    tblSkinType: skin(3, '夜行线', '末班车也有灯光'),
  },
  {
    skinType: 4,
    ...forDays(0, '2025-03-31 23:59:59'),
    isExpiration: 1,
    tblSkinType: skin(4, '樱花季', '三月限定'),
  },
];

const goddessSkins = [skin(5, '紫藤花语', '女神节限定'), skin(6, '蜜桃晨光', '女神节限定')];

/**
 * Without terms the rider holds neither goddess skin; with them both get the same terms.
 */
function wonSkins(call: Call): UserSkin[] {
  const terms = skinTerms(call);
  return terms
    ? goddessSkins.map((one) => ({ skinType: one.skinType, ...terms, tblSkinType: one }))
    : [];
}

/**
 * The skin in use gets sort 0 and the rest 1, on copies, because holdings is shared by all riders.
 * The order of the list stays as it is.
 */
const withSort = (skins: UserSkin[], { rider }: Call) =>
  skins.map((holding) => ({ ...holding, sort: holding.skinType === rider.skin ? 0 : 1 }));

const skinsOf = (call: Call) => withSort([...holdings, ...wonSkins(call)], call);

function switchSkin(call: Call): void {
  const { data, rider } = call;
  // Searching the rider's own list refuses a goddess skin that was not won. An expired skin is in
  // the list too, hence the second check below.
  const chosen = skinsOf(call).find(({ skinType }) => skinType === Number(data.skinType));
  if (!chosen || chosen.isExpiration) throw new Refusal('2401', '该皮肤不可用');
  rider.skin = Number(chosen.skinType);
}

export const authSkins: Service = {
  '/auth/skin/getUserSkinList': skinsOf,
  '/auth/skin/getDefaultSkin': (call) => skinsOf(call).find(({ sort }) => sort === 0),
  '/auth/skin/switchSkin': switchSkin,
  '/auth/skin/getUserSkinListForGirl': () => goddessSkins,
  '/auth/skin/getUserSkinForGirl': (call) => withSort(wonSkins(call), call),
  '/auth/skin/getUserSystemSkin': accept,
};
