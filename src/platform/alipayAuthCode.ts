/*
 * Gets an authorisation code from Alipay by one of two ways: Android answers a status with query
 * text, iOS a bare text through a callback. Both end as a code or `undefined`.
 */
import { settings } from '@/app/settings/settings';
import { hashToJson } from '@/utils/hashToJson';

import { OS } from './os';
import { alipayManager, StartHelper } from './StartHelper';

const REFUSED_ON_IOS = '6001授权失败';

async function androidCode(): Promise<string | undefined> {
  const { resultStatus, result = '' } = await StartHelper.authV2(settings.alipayAuthRequest);
  const code = hashToJson(result).auth_code;
  return resultStatus === '9000' && typeof code === 'string' ? code : undefined;
}

const iosCode = () =>
  new Promise<string | undefined>((resolve) => {
    // Failure comes as a value here, not as a rejection, hence the check of its type.
    alipayManager.demoAuth('', (code) =>
      resolve(typeof code === 'string' && code !== REFUSED_ON_IOS ? code : undefined),
    );
  });

/** Lets the rider authorise the app at Alipay. Nothing when the rider refuses or Alipay fails. */
export async function alipayAuthCode(): Promise<string | undefined> {
  try {
    // Without this `await` a rejection would pass by the `catch`.
    return await (OS === 'ios' ? iosCode() : androidCode());
  } catch {
    return undefined;
  }
}
