import { getUuid } from '@/utils/getUuid';

const CODE_BYTES = 40;

/** The rider's account in the SDK of 岐原, behind either of its modules: signed, with nothing owed. */
export const qiyuanAccount = {
  channels: () => ({ channelsInfo: [{ signType: '1' }] }),
  contract: () => ({ signParameter: 'standin-contract' }),
  card: () => ({ cardNo: 'Q1' }),
  code: () => ({ onlineQrData: getUuid(2 * CODE_BYTES, 16) }),
};
