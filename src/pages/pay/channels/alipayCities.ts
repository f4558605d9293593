/*
 * Gives the partner cities one common shape for asking about, applying for and cancelling Alipay's
 * agreement. Three cities share endpoints and are told apart by their code; lanhe has its own,
 * with other field names. Callers find a city's entry through the lookup and need not know which
 * kind it is.
 */
import { dataOf } from '@/api/answers';
import {
  getZfbSign,
  getZfbSignQuery,
  getZfbUnsign,
  zfbSign,
  zfbSignQuery,
  zfbUnsign,
} from '@/api/cardRelays';
import { sameCode } from '@/api/numeric';
import { huaiting, lanhe, yanwu, yuao, type City, type ThirdCity } from '@/codes/cities';

/** A partner city whose rides Alipay pays. Its calls reject on anything but a success. */
export interface AlipayCity {
  city: City;
  title: string;
  route: 'LhManage' | 'HuaitingManage' | 'YuaoManage' | 'YanwuManage';
  isSigned(): Promise<boolean>;
  /** Gives what Alipay is to sign. */
  apply(): Promise<string | null | undefined>;
  cancel(): Promise<unknown>;
}

function thirdCity(city: ThirdCity, route: AlipayCity['route']): AlipayCity {
  const which = { thirdType: city.code };
  return {
    city,
    route,
    title: `${city.name}公交-支付宝`,
    // Only a status of 1 is signed; missing data counts as unsigned, while a failed call rejects.
    isSigned: async () => sameCode((await dataOf(zfbSignQuery(which)))?.signStatus, 1),
    apply: async () => (await dataOf(zfbSign(which)))?.signParams,
    cancel: () => dataOf(zfbUnsign(which)),
  };
}

export const alipayCities = {
  lanhe: {
    city: lanhe,
    route: 'LhManage',
    title: '澜通行-支付宝',
    // This endpoint calls the field `signState`, not `signStatus`.
    isSigned: async () => sameCode((await dataOf(getZfbSignQuery()))?.signState, 1),
    apply: () => dataOf(getZfbSign()),
    cancel: () => dataOf(getZfbUnsign()),
  },
  huaiting: thirdCity(huaiting, 'HuaitingManage'),
  yuao: thirdCity(yuao, 'YuaoManage'),
  yanwu: thirdCity(yanwu, 'YanwuManage'),
} satisfies Record<string, AlipayCity>;

/**
 * Compares by identity, so a copy of a city's record finds nothing, as does undefined.
 */
export const alipayCityOf = (city: City | undefined): AlipayCity | undefined =>
  Object.values(alipayCities).find((one) => one.city === city);
