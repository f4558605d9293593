/*
 * Holds the cards with which the assistant answers, and what a tap on each one does. Fixed
 * features stand in a map under the server's names, while cards for a line or a route are built
 * from the names in the answer. The small helpers return functions, so building a card opens
 * nothing; the work starts when `open` is called. Where a feature needs a login or more, its
 * opener is wrapped in a gate that receives the real one as a callback.
 */
import { startVoiceMode } from '@/app/broadcast/startVoiceMode';
import { CulturalTourismUrl, myConfig, questionnaireUrl } from '@/app/config';
import { gates } from '@/app/gates/gates';
import { IsOpenIsSaas } from '@/app/gates/IsOpenIsSaas';
import { routerHelper, type BareName } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';
import type { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { lastPosition } from '@/transit/position/riderPosition';

import { partnerAddress } from './partnerAddress';

type PictureName = keyof typeof imgs.aiAgent;

/** An answer that leads to a feature of the app. */
export interface FeatureCard {
  /**
   * Names of pictures, not the pictures: `AnswerCard` looks them up, and the type rejects a name
   * that isn't there.
   */
  pictures: [background: PictureName, icon: PictureName];
  title: string;
  /**
   * Always a pair, so a card with one line to say fills the other with an empty string.
   */
  lines: [string, string];
  button: string;
  open: () => void | Promise<void>;
}

type Open = FeatureCard['open'];

const POINTS_TAB = 2;

/**
 * `screen` and `screenAtOnce` differ in the router method they call; the name is checked against
 * `BareName` in both.
 */
const screen = (name: BareName) => () => routerHelper.navigate(name);
const screenAtOnce = (name: BareName) => () => routerHelper.navigateForAPI(name);
/**
 * Returns an opener as well. Code that wants the page at once has to call the result, as
 * `openLineCollection` does.
 */
const page = (uri: string, title: string) => () =>
  routerHelper.navigate({ name: 'WebViewPage', params: { uri, title } });

/**
 * The opener is handed to the gate uncalled. Writing `open()` here would start the feature before
 * the check.
 */
const loggedIn = (open: Open) => () => gates.login(open);
/** Logs the rider in first, too. */
const verified = (open: Open) => () => gates.identity(open);

async function openRecords(): Promise<void> {
  // The message doesn't end the function: a rider without a login sees it, and the identity gate
  // still runs and leads to the login.
  if (!(await isUserLogin())) toastUtil.message('请登录');
  // The gates are nested, so the `IsOpenIsSaas` check starts only once the identity gate has run
  // its callback.
  await gates.identity(() => IsOpenIsSaas(screen('RideRecordPage')));
}

async function openLineCollection(): Promise<void> {
  // Read at the tap, not when the map is built, so a later login counts. User 1001 gives
  // `?source=app&userId=1001`; a missing id leaves the value empty.
  const userId = (await store.get('userId')) ?? '';
  page(`${questionnaireUrl}/#/?source=app&userId=${userId}`, '线路收集')();
}

async function openDiscounts(): Promise<void> {
  // Neither read depends on the other, so they run together.
  const [userId, user] = await Promise.all([store.get('userId'), store.get('userInfo')]);
  // Takes the time in milliseconds at the moment of the tap. A missing id or login name is passed
  // as an empty string.
  const uri = partnerAddress(userId ?? '', user?.loginName ?? '', Date.now());
  // Calls the router directly because `page` has no way to pass `isHeader`.
  routerHelper.navigate({
    name: 'WebViewPage',
    params: { uri, title: '周边优惠', isHeader: true },
  });
}

/**
 * Read once when the module loads; the cards below keep these addresses from then on.
 */
const { customMadeBusOnLine, lostUrl, crowdFundUrl } = myConfig.request;

/** By the name that the assistant's server gives a feature. */
export const featureCards = new Map(
  Object.entries<FeatureCard>({
    刷码: {
      pictures: ['qrCodeBg', 'qrCodeIcon'],
      title: '澈港公交乘车码',
      lines: ['涵盖了各类乘车', '使用场景方便实用'],
      button: '去乘车',
      open: screenAtOnce('RideCodePage'),
    },
    支付管理: {
      pictures: ['paymentBg', 'payment'],
      title: '支付管理',
      lines: ['记录收支明细', '确保资金安全'],
      button: '去查看',
      open: verified(screen('PayManagePage')),
    },
    乘车记录: {
      pictures: ['recordBg', 'record'],
      title: '乘车记录',
      lines: ['记录行程信息', '方便出行查询'],
      button: '去查看',
      open: openRecords,
    },
    电子客票: {
      pictures: ['ticketsBg', 'tickets'],
      title: '电子客票',
      lines: ['扫码乘车更便捷', '出行环保又高效'],
      button: '去使用',
      open: screen('ElectronicTicket'),
    },
    优惠券: {
      pictures: ['couponBg', 'coupon'],
      title: '优惠券',
      lines: ['乘车优惠券', '助力出行，省钱便捷'],
      button: '去使用',
      open: screenAtOnce('UserCouponsPage'),
    },
    vuv: {
      pictures: ['signInBg', 'signIn'],
      title: '签到',
      lines: ['每日签到打卡', '获取积分'],
      button: '去签到',
      // Goes to a tab of the main page, so it needs a parameter that `screen` can't pass, and it
      // uses `reset` where the other cards navigate.
      open: () => routerHelper.reset({ name: 'MainTabPage', params: { index: POINTS_TAB } }),
    },
    公交市集: {
      pictures: ['storeBg', 'store'],
      title: '公交市集',
      lines: ['开拓公交甄选商品的', '运营模式'],
      button: '去购买',
      // Leads nowhere: a tap shows this message and the chat stays open.
      open: () => toastUtil.message('正在升级中'),
    },
    定制公交: {
      pictures: ['busBg', 'bus'],
      title: '定制公交',
      lines: ['个性化特色服务', '灵活的购票模式'],
      button: '去乘坐',
      open: verified(page(customMadeBusOnLine, '定制公交')),
    },
    语音站牌: {
      pictures: ['voiceStationSignBg', 'voiceStationSign'],
      title: '语音站牌',
      lines: ['语音站牌智能报站', '便捷出行更贴心'],
      button: '去使用',
      open: startVoiceMode,
    },
    失物招领: {
      pictures: ['LostAndFoundBg', 'LostAndFound'],
      title: '失物招领',
      lines: ['帮助乘客找回物品', '让乘客的出行安心'],
      button: '去使用',
      open: verified(page(lostUrl, '失物招领')),
    },
    畅游澈港: {
      pictures: ['TravelFreelyInChegangBg', 'TravelFreelyInChegang'],
      title: '畅游澈港',
      lines: ['定制出行为出行+', '票务新型服务模式'],
      button: '去查看',
      open: loggedIn(page(CulturalTourismUrl, '畅游澈港')),
    },
    线路收集: {
      pictures: ['LineCollectionBg', 'LineCollection'],
      title: '线路收集',
      lines: ['线路收集整合公交信息', '优化便捷高效出行方案'],
      button: '去查看',
      open: verified(openLineCollection),
    },
    周边优惠: {
      pictures: ['SurroundingDiscountsBg', 'SurroundingDiscounts'],
      title: '周边优惠',
      lines: ['集购物、服务、优惠', '于一体的综合性功能'],
      button: '去查看',
      open: loggedIn(openDiscounts),
    },
    数字典藏馆: {
      pictures: ['DigitalCollectionMuseumBg', 'DigitalCollectionMuseum'],
      title: '数字典藏馆',
      lines: ['利用现代信息技术', '提升文化资源利用率'],
      button: '去查看',
      open: screen('CollectionHallPage'),
    },
    公交众筹: {
      pictures: ['PublicFundraisingBg', 'PublicFundraising'],
      title: '公交众筹',
      lines: ['为用户提供', '可靠实惠团购商品'],
      button: '去查看',
      open: verified(page(crowdFundUrl, '公交众筹')),
    },
    设置: {
      pictures: ['setUpBg', 'setUp'],
      title: '设置',
      lines: ['设置个性化选项', '优化功能体验'],
      button: '去设置',
      open: screenAtOnce('SettingPage'),
    },
    意见反馈: {
      pictures: ['FeedbackBg', 'Feedback'],
      title: '意见反馈',
      lines: ['如有问题或建议，', '请随时反馈给我们'],
      button: '去填写',
      open: screenAtOnce('FeatureSuggestPage'),
    },
    充值: {
      pictures: ['walletRecharge_bg', 'wallet'],
      title: '钱包充值',
      lines: ['充值钱包', '出行更优惠'],
      button: '去充值',
      open: screen('RechargePage'),
    },
  }),
);

/**
 * Compared exactly with the start of a route; any other wording is treated as the name of a place.
 */
const HERE = '当前位置';

/** The digits of "K1路" would name another line. */
const lineOf = (name: string) =>
  /^\d/.test(name)
    ? { lineUuid: `${name.replace(/\D/g, '')}_0` }
    : { lineNum: name.replace(/路$/, '') };

/**
 * The name serves as title and, through `lineOf`, as target. "800路" begins with a digit and gives
 * the id "800_0"; "K1路" gives the number "K1"; "观光线" has no 路 at its end and stays whole.
 */
export const busLineCard = (name: string): FeatureCard => ({
  pictures: ['routePlanningBg', 'routePlanning'],
  title: name,
  lines: ['公交线路', ''],
  button: '去查看',
  open: () => routerHelper.navigate({ name: 'RouteDetailPage', params: lineOf(name) }),
});

export const routePlanningCard = (from: string, to: string): FeatureCard => ({
  pictures: ['busLineBg', 'busLine'],
  title: '线路规划',
  lines: [from, to],
  button: '去查看',
  async open() {
    // Only a start at the rider's own place waits for the position, for example { name: '当前位置',
    // lat: 31, lng: 121 }. Otherwise the spread value is false, which adds no fields. The position
    // is asked for at the tap, so it may be newer than the card.
    const start = { name: from, ...(from === HERE && (await lastPosition())) };
    // The destination goes as a name alone, even if it reads 当前位置.
    routerHelper.navigate({ name: 'GoBusStopListPage', params: { start, end: { name: to } } });
  },
});
