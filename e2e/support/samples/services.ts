/*
 * Maps screen names to the sample parameters with which those screens open. Fixed samples are
 * plain objects. The others are functions that get `ask` and the origin, so that cards and skins
 * come from the gateway and web addresses point at the server in use. `satisfies` checks the map
 * against `Samples` and still lets each entry keep its own inferred type.
 */
import type { Ask } from '../../../gateway/askAs';
import { familyRides } from '../../../gateway/cards/familyRides';
import { cars, packages } from '../../../gateway/charter/catalogue';
import type { FamilyCard } from '../../../src/api/familyCard';
import type { Skin } from '../../../src/api/skin';

import { firstOf, type Samples } from './Samples';

const fathersCard = async (ask: Ask) => ({
  item: await firstOf(ask<FamilyCard[]>('/ewm-card/home/v1/queryHomeCardList')),
});

/**
 * `as const` keeps values such as '1' as literal types. Both the plain card screen and, through a
 * spread, its info screen use this applicant.
 */
const applicant = {
  type: '1',
  name: '陈小澈',
  idCardNo: '110101199001011234',
  isTrue: '1',
} as const;

const picture = '/images/cardFront.png';
const shop = (_: Ask, origin: string) => ({ uri: `${origin}/pages/shop`, title: '公交市集' });

/** The account, cards, charter buses, and what there is to read. */
export const serviceSamples = {
  LoginOutPage: { createTime: '2025-01-01 08:00:00' },
  IosLinkPhonePage: {
    user: 'standin',
    moblieToken: 'standin',
    lat: 30,
    lnt: 120,
    systemId: '100002',
  },
  PreviewSkinPage: async (ask) => ({
    skinItem: await firstOf(ask<Skin[]>('/auth/auth/skin/getUserSkinListForGirl')),
  }),

  ElderlyCardPage: applicant,
  ElderlyCardInfoPage: { ...applicant, photoUrl: picture, mp4Url: '/pages/video/howToRecord' },
  ElderlyCardNumPage: { oldManYktNo: '3000100020260' },
  NursingCardDetailPage: fathersCard,
  NursingRideRecordPage: fathersCard,
  NursingCardClockPage: fathersCard,
  NursingRideDetailPage: { orderData: familyRides(Date.now())[0] },

  DZCarSearch: { searchData: { baocheType: packages[0] } },
  DZOrder: { searchData: { baocheType: packages[0], car: { ...cars[0]!, discount: '280' } } },
  DZOrderDetail: { oid: 9002 },

  FeatureSuggestDetailPage: { item: { id: 1, createTime: '2025-01-06 18:20:00' } },
  ArticleDetailPage: {
    pageTitle: '通知',
    article: {
      title: '12路临时改线',
      time: '2025-01-06',
      content: '<p>道路施工，绕行海棠路。</p>',
    },
  },
  // Here `content` holds an address, whereas ArticleDetailPage gets the HTML itself.
  ArticleDetailURLPage: (_, origin) => ({
    pageTitle: '乘车须知',
    article: { content: `${origin}/pages/rules` },
  }),
  BigImageShowPage: { imgs: [{ url: picture }, { url: '/images/cardBack.png' }], defaultIndex: 0 },
  WebViewPage: (_, origin) => ({ uri: `${origin}/pages/rules`, title: '乘车须知', isHeader: true }),
  WebViewPageShop: shop,
  WebViewStorePage: shop,
} satisfies Samples;
