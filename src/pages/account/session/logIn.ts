import type { LoginAnswer } from '@/api/account';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

import { _savePhoneModel } from './_savePhoneModel';
import { openSession } from './openSession';
import { registerPush } from './registerPush';
import { storeSession } from './storeSession';

/** The rider can do nothing else until the app has opened. */
async function enter(opening: Promise<boolean>): Promise<void> {
  const entering = async () => {
    if (await opening) await _savePhoneModel();
  };
  try {
    await withProgress('登录中', entering());
  } catch (failure) {
    toastUtil.reason(failure);
  }
}

async function accept(request: Promise<ResponseEnvelope<LoginAnswer>>): Promise<boolean> {
  const { code, data } = await request;
  if (code !== SUCCESS || !data) return false;
  await storeSession(data);
  void registerPush();
  return openSession();
}

/** Takes the rider whose session is stored into the app. */
export const _getUserInfo = (): Promise<void> => enter(openSession());

/** Waits for the answer to a login, and takes the rider into the app. */
export const logIn = (request: Promise<ResponseEnvelope<LoginAnswer>>): Promise<void> =>
  enter(accept(request));
