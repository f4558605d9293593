import { addLayer, type LayerHandle } from '@/components/overlay/layers';

import type { OneKeyPageConfig } from '../oneKeyLogin';

import { CarrierLoginPage } from './CarrierLoginPage';
import { callPhone, phone } from './phone';

const TOKEN_ARRIVED = '600000';
const PAGE_OPENED = '600001';
const OTHER_LOGIN_CHOSEN = '700000';

let config: OneKeyPageConfig = {};
let number = '';
let page: LayerHandle | undefined;

const report = (code: string, token?: string) =>
  phone.emit('OneKeyLoginModule', 'onTokenSuccess', { code, token });

function quitLoginPage(): void {
  page?.close();
  page = undefined;
}

function leave(): void {
  quitLoginPage();
  report(OTHER_LOGIN_CHOSEN);
}

function logIn(): void {
  draw(true);
  report(TOKEN_ARRIVED, `carrier-${number}`);
}

function draw(busy: boolean): void {
  const content = (
    <CarrierLoginPage {...{ config, number, busy }} onLogin={logIn} onLeave={leave} />
  );
  if (page) page.update(content);
  else page = addLayer(content, { label: '本机号码登录', onBack: leave });
}

/**
 * The phone has no SIM card until a tester sets the answer of "SimCard.number" to a phone number:
 * the login page opens the carrier's by itself, which would cover every other way to log in.
 */
export const OneKeyLoginModule = {
  setUIConfig(given: OneKeyPageConfig): void {
    config = given;
  },

  async onePass(): Promise<void> {
    number = await callPhone('SimCard', 'number', [], '');
    if (number) draw(false);
    report(PAGE_OPENED);
  },

  hideLoginLoading(): void {
    if (page) draw(false);
  },

  quitLoginPage,
};
