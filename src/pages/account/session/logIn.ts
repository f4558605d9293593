import type { LoginAnswer } from '@/api/account';
import { sendCid } from '@/api/card';
import { answerOf } from '@/api/endpoint';
import { RequestFailure, SESSION_ENDED, SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { readAgreementConfirm } from '@/api/universal';
import { clearLastRider } from '@/app/session';
import { settings } from '@/app/settings/settings';
import { store } from '@/app/store';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import { AppSystemId } from '@/utils/enums';

import { openApp, orNoSession } from './openApp';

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
  await orNoSession(readAgreementConfirm({ agreementType: [1, 2, 3] }));
}

/** The rider's messages go to this phone from now on. The login does not depend on it. */
export async function registerPush(): Promise<void> {
  await answerOf(sendCid({ cid: await store.get('cid'), device: OS }));
}

/** Whom the server has let in can try again as they are: a text message is slow on a weak network. */
function offerAnotherTry(login: LoginAnswer): void {
  const again = () => enter(begin(login), login);
  showDialog({
    title: '登录未完成',
    content: '您的身份已通过验证，可直接重试，无需再次验证。',
    buttons: [{ text: '取消' }, { text: '重试', primary: true, onPress: again }],
    dismissible: true,
  });
}

const isOver = (failure: unknown) =>
  failure instanceof RequestFailure && SESSION_ENDED.includes(failure.code);

/** Until the next try the rider is logged out, and `login` is kept by the question alone. */
async function orAgain(entering: Promise<void>, login: LoginAnswer): Promise<void> {
  try {
    await entering;
  } catch (failure) {
    if (!isOver(failure)) offerAnotherTry(login);
    throw failure;
  }
}

/** The rider can do nothing else until the app has opened. */
const behindProgress = (entering: Promise<void>): Promise<void> =>
  withProgress('登录中', entering).catch(toastUtil.reason);

/** Waits until the rider whom `login` has let in is in the app, or knows why not. */
export const enter = (entering: Promise<void>, login: LoginAnswer): Promise<void> =>
  behindProgress(orAgain(entering, login));

async function begin(login: LoginAnswer): Promise<void> {
  await storeSession(login);
  void registerPush();
  await openApp();
}

async function accept(request: Promise<ResponseEnvelope<LoginAnswer>>): Promise<void> {
  const { code, data } = await request;
  if (code === SUCCESS && data) await orAgain(begin(data), data);
}

/** Waits for the answer to a login, and takes the rider into the app. */
export const logIn = (request: Promise<ResponseEnvelope<LoginAnswer>>): Promise<void> =>
  behindProgress(accept(request));
