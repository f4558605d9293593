import { getUuid } from '@/utils/getUuid';

import { perRider } from './perRider';

const CODE_BYTES = 40;
const CONTRACT = 'standin-contract';

const accountOf = perRider(() => ({ isSigned: true }));

let session = '';
const own = () => accountOf(session);

/** The rider's account in the SDK of 岐原, behind either of its modules: signed at first, with nothing owed. */
export const qiyuanAccount = {
  open(token: string): void {
    session = token;
  },

  channels: () => ({ channelsInfo: [{ signType: own().isSigned ? '1' : '' }] }),
  contract: () => ({ signParameter: CONTRACT }),

  /** WeChat has signed this agreement. Says whether it was the SDK's own. */
  sign(agreement: string): boolean {
    own().isSigned ||= agreement === CONTRACT;
    return agreement === CONTRACT;
  },

  release(): void {
    own().isSigned = false;
  },

  card: () => ({ cardNo: 'Q1' }),
  code: () => ({ onlineQrData: getUuid(2 * CODE_BYTES, 16) }),
};
