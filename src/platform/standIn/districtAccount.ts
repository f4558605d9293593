import type { DistrictChannel, DistrictRide } from '../districtCard/DistrictCardSdk';

import { signAtAlipay } from './signAtAlipay';

const ride = { travelType: '0', recordState: '1', amountDue: 2, payMoney: 2, payMode: '支付宝' };

const rides: DistrictRide[] = [
  { ...ride, id: 2, travelId: 'D2', busNo: '汐湾2路', time: '2025-01-02 18:20:00' },
  { ...ride, id: 1, travelId: 'D1', busNo: '汐湾1路', time: '2025-01-02 07:55:00' },
];

const channel: DistrictChannel = { id: 1, payWayName: '支付宝', signState: '1' };

let session = '';

/** The rider's account in the district card's SDK, behind either of its modules. */
export const districtAccount = {
  open(token: string): void {
    session = token;
  },

  close(): void {
    session = '';
  },

  channels: () => [channel],
  isSigned: () => channel.signState !== '0',
  rides: () => rides,

  async sign(): Promise<void> {
    await signAtAlipay('开通汐湾公交免密支付');
    channel.signState = '1';
  },

  unSign(): void {
    channel.signState = '0';
  },
};

/** An operation for a rider whose session the SDK holds. Failures are told by their code. */
export const forHolder =
  <Answer>(operation: () => Answer) =>
  async (): Promise<Awaited<Answer>> => {
    if (!session) throw new Error('40003');
    return await operation();
  };
