import { getUuid } from '@/utils/getUuid';

const CODE_BYTES = 40;
const CONTRACT = 'standin-contract';

let isSigned = true;

/** The rider's account in the SDK of 岐原, behind either of its modules: signed at first, with nothing owed. */
export const qiyuanAccount = {
  channels: () => ({ channelsInfo: [{ signType: isSigned ? '1' : '' }] }),
  contract: () => ({ signParameter: CONTRACT }),

  /** WeChat has signed this agreement. Says whether it was the SDK's own. */
  sign(agreement: string): boolean {
    isSigned ||= agreement === CONTRACT;
    return agreement === CONTRACT;
  },

  release(): void {
    isSigned = false;
  },

  card: () => ({ cardNo: 'Q1' }),
  code: () => ({ onlineQrData: getUuid(2 * CODE_BYTES, 16) }),
};
