/*
 * Describes the city `lanhe` as a `Partner`. Its gate looks at the account first and at the
 * signing second, and its codes come as pictures through `relayedCodes`.
 */
import { dataOf } from '@/api/answers';
import { getLanheUserInfo, getLhQrCode, getZfbSignQuery } from '@/api/cardRelays';
import { sameCode } from '@/api/numeric';
import { lanhe } from '@/codes/cities';
import { toastUtil } from '@/components/overlay/toast';
import { colors } from '@/components/theme';

import { alipay } from '../shared/payWays';

import type { Partner } from './Partner';
import type { GateCalls } from './partnerGate';
import { relayedCodes } from './relayedCodes';

const check: GateCalls['check'] = async (isCurrent) => {
  const account = await dataOf(getLanheUserInfo());
  // An account of which nothing is said is not one that is being closed.
  if (!isCurrent() || account?.userState == null) return undefined;
  // Returning nothing adds no message to this toast: the gate turns a state of 'loading' into
  // 'failed' and leaves any other state as it was.
  if (!sameCode(account.userState, 0)) {
    toastUtil.message('该用户已在澜通行app申请注销');
    return undefined;
  }
  const signing = await dataOf(getZfbSignQuery());
  return sameCode(signing?.signState, 1) ? 'open' : 'unsigned';
};

export const lanhePartner: Partner = {
  city: lanhe,
  payWay: alipay,
  gate: () => ({ check }),
  codes: relayedCodes({
    // A null answer becomes undefined, which `partnerFeed` takes for no code.
    load: async () => ({ png: (await dataOf(getLhQrCode())) ?? undefined }),
    debt: '8016',
    accent: colors.primary,
  }),
};
