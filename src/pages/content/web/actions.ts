/*
 * Holds the tables that turn the name of a page's message into native work: navigation, login,
 * payment, calls, sharing and stored tokens. A handler receives the page's data, whose fields have
 * no checked type, and the host screen, which supplies payment and the screen's life. The strings
 * used here go through textOf first. The wider table is built from the shop one, so a change to a
 * shared handler reaches both kinds of page.
 */
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { Routes } from '@/app/navigation/routeTable';
import type { ScreenLife } from '@/app/ScreenLife';
import { endSession } from '@/app/session';
import { settings } from '@/app/settings/settings';
import { store } from '@/app/store';
import { showDialog, type DialogHandle } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { callPhone } from '@/platform/callPhone';
import { WechatHelper } from '@/platform/WechatHelper';

import { textOf, type PageData } from './BridgeMessage';
import { sharePicture } from './sharePicture';

/** The screen that shows the asking page. */
export interface Host {
  screen: ScreenLife;
  pay(order: PageData): Promise<void>;
}

/** What a page may ask for, by the name of the message. */
export type Actions = Record<string, (data: PageData, host: Host) => void | Promise<void>>;

type HandedOrder = NonNullable<Routes['RideCodePage']>['orderData'];

const CUSTOM_BUS_TAB = 2;

const showBoardingCode = (data: PageData, { screen }: Host) =>
  RealNameCheck(null, () => {
    const params = { activeTab: CUSTOM_BUS_TAB, orderData: data as HandedOrder };
    // This is asked inside the callback, not before the check, because the rider may have left the
    // page by the time it runs.
    if (screen.isOpen()) routerHelper.navigate({ name: 'RideCodePage', params });
  });

async function logInAgain(): Promise<void> {
  // The session is ended before the login page opens. If this rejects, neither the navigation nor
  // the toast follows.
  await endSession();
  // A page may ask as soon as it has opened.
  routerHelper.navigateForAPI('LoginPage');
  toastUtil.fail('登录过期');
}

/**
 * Kept at module level, so the pages share it and a repeated request adds no second dialog while
 * one is open.
 */
let consent: DialogHandle | undefined;

function offerMiniProgram({ userName, path }: PageData): void {
  if (!textOf(userName) || consent?.isOpen()) return;
  const open = () => WechatHelper.toWXMiniProgram(textOf(userName), textOf(path));
  consent = showDialog({
    title: '关联应用启动授权',
    content: `澈港公交APP将关联启动[${settings.miniProgramPartnerName}]，为您提供更多出行服务。是否同意此次关联启动？`,
    buttons: [{ text: '不同意' }, { text: '同意', primary: true, onPress: open }],
    dismissible: true,
  });
}

export const shopActions: Actions = {
  native_back_home: (_, { screen }) => screen.goBack(),
  async native_set_token({ token }) {
    // An explicit empty string passes and replaces the stored token. Another value that textOf
    // turns into nothing leaves the stored one alone. The page greeting later reads this key back.
    if (token === '' || textOf(token)) await store.save('custoToken', textOf(token));
  },
  native_customization_bus_qrcode: showBoardingCode,
  native_pay_order: (order, host) => host.pay(order),
  native_goto_login: logInAgain,
  native_call({ phone }) {
    if (textOf(phone)) callPhone(textOf(phone));
  },
};

export const pageActions: Actions = {
  ...shopActions,
  native_goto_miniprogram: offerMiniProgram,
  native_share: sharePicture,
  native_goto_myPrize: () => routerHelper.navigate('MyPointsPrizesPage'),
  native_goto_card: () => routerHelper.navigate('CollectionHallPage'),
};
