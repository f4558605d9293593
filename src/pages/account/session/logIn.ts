import type { LoginAnswer } from '@/api/account';
import { answerOf } from '@/api/answers';
import { sendCid } from '@/api/card';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { readAgreementConfirm } from '@/api/universal';
import { clearLastRider } from '@/app/session';
import { settings } from '@/app/settings/settings';
import { store } from '@/app/store';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import { AppSystemId } from '@/utils/enums';

import { openApp } from './openApp';

/** Where the rider logs in, and to which application. */
export async function loginPlace() {
  const { latitude, longitude } = (await store.get('myCoords')) ?? settings.cityCentre;
  return { lat: latitude, lnt: longitude, systemId: AppSystemId.cgbusappNew };
}

/** From now on the rider is logged in. The agreements count as read: no login without consent. */
export async function storeSession({ tblUsers, token }: LoginAnswer): Promise<void> {
  await clearLastRider(tblUsers.id);
  await store.save('userId', tblUsers.id);
  await store.save('token', token);
  await readAgreementConfirm({ agreementType: [1, 2, 3] });
}

/** The rider's messages go to this phone from now on. The login does not depend on it. */
export async function registerPush(): Promise<void> {
  await answerOf(sendCid({ cid: await store.get('cid'), device: OS }));
}

/** The rider can do nothing else until the app has opened. */
export const enter = (entering: Promise<void>): Promise<void> =>
  withProgress('登录中', entering).catch(toastUtil.reason);

async function accept(request: Promise<ResponseEnvelope<LoginAnswer>>): Promise<void> {
  const { code, data } = await request;
  if (code !== SUCCESS || !data) return;
  await storeSession(data);
  void registerPush();
  await openApp();
}

/** Waits for the answer to a login, and takes the rider into the app. */
export const logIn = (request: Promise<ResponseEnvelope<LoginAnswer>>): Promise<void> =>
  enter(accept(request));
