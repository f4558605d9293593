/*
 * Makes a `Partner` out of the calls that several cities share; `which` goes along with each call
 * and tells them apart. The gate asks for user, card and signing in that order, and the codes come
 * as hexadecimal digits.
 */
import { dataOf } from '@/api/answers';
import {
  getThirdCardInfo,
  getThirdQrCode,
  getThirdServiceUserInfo,
  zfbSignQuery,
} from '@/api/cardRelays';
import { sameCode } from '@/api/numeric';
import type { ThirdCity } from '@/codes/cities';

import { alipay } from '../shared/payWays';

import type { Partner } from './Partner';
import type { GateCalls } from './partnerGate';
import { relayedCodes } from './relayedCodes';

/** One of the cities that share the third-service calls. */
export function thirdPartner(city: ThirdCity): Partner {
  const which = { thirdType: city.code };

  const check: GateCalls['check'] = async (isCurrent) => {
    // The answer itself is not used, only that there was no refusal: a refusal throws and so ends
    // the check before the card is asked for.
    await dataOf(getThirdServiceUserInfo(which));
    if (!isCurrent()) return undefined;
    await dataOf(getThirdCardInfo(which));
    if (!isCurrent()) return undefined;
    const signing = await dataOf(zfbSignQuery(which));
    return sameCode(signing?.signStatus, 1) ? 'open' : 'unsigned';
  };

  return {
    city,
    payWay: alipay,
    gate: () => ({ check }),
    codes: relayedCodes({
      load: async () => ({ hex: (await dataOf(getThirdQrCode(which)))?.qrcode }),
      debt: '3112',
      accent: city.colour,
    }),
  };
}
