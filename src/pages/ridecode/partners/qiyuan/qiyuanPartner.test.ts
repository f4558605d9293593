/*
 * Tests the gate and the codes of `qiyuanPartner` against a mocked `QiyuanTools`, with the store
 * and the clock set anew before each test. The gate is called directly, without `partnerGate`
 * around it. The codes draw into `view`, and fake time is moved on by hand to get past the waits
 * for a booking.
 */
import { store } from '@/app/store';
import { CodeScreen } from '@/codes/CodeScreen';
import { payQiyuanFare } from '@/codes/qiyuanFare';
import { toastUtil } from '@/components/overlay/toast';
import { UNPAID_RIDE, type QiyuanCard, type QiyuanChannels } from '@/platform/qiyuan/QiyuanSdk';
import { QiyuanTools } from '@/platform/QiyuanTools';

import type { PartnerCodes, PartnerCodeView } from '../Partner';

import { qiyuanPartner } from './qiyuanPartner';

jest.mock('@/platform/QiyuanTools', () => ({
  QiyuanTools: {
    initSDK: jest.fn(),
    getPayChannel_QY: jest.fn(),
    openQrCode: jest.fn(),
    getSelfOnlineQrCode: jest.fn(),
    wxPayResultNotice: jest.fn(),
  },
}));

const sdk = jest.mocked(QiyuanTools);
const session = { codePlatform: 'P1', issureCode: 'I1', token: 'q-1', qiyuanUserId: 'Q1' };
const always = () => true;

beforeEach(async () => {
  jest.clearAllMocks();
  // Months count from 0 here, so 5 is June and the day agrees with 'nowFormat' below.
  jest.useFakeTimers({ now: new Date(2025, 5, 30, 12) });
  await store.save('QYData', JSON.stringify({ data: session }));
  await store.save('nowFormat', '2025-06-30');
  await store.save('QYSignWX', false);
});
afterEach(() => jest.useRealTimers());

const signed = { channelsInfo: [{ signType: '1' }] };

// The number at the end of a row is how often `openQrCode` runs. It is 0 where the channels alone
// show that nothing is signed; in the other rows the card decides, and without a `cardNo` the
// rider is 'unsigned'.
test.each<[string, QiyuanChannels, QiyuanCard | null, string, number]>([
  ['an unsigned channel', { channelsInfo: [{ signType: '' }] }, { cardNo: 'Q1' }, 'unsigned', 0],
  ['no channel', { channelsInfo: [] }, { cardNo: 'Q1' }, 'unsigned', 0],
  ['a signed channel', signed, { cardNo: 'Q1' }, 'open', 1],
  ['a signed channel without a card', signed, {}, 'unsigned', 1],
  ['an answer that names no channels', {}, { cardNo: 'Q1' }, 'open', 1],
  ['an SDK without an answer', {}, null, 'unsigned', 1],
])('the gate and %s', async (_, channels, card, state, openings) => {
  sdk.getPayChannel_QY.mockResolvedValue(channels);
  sdk.openQrCode.mockResolvedValue(card);
  expect(await qiyuanPartner.gate().check(always)).toBe(state);
  expect(sdk.openQrCode.mock.calls).toEqual(Array(openings).fill(['01', 'I1', 'P1']));
});

test('the gate hears once that the rider has signed', async () => {
  const { mayHaveSigned } = qiyuanPartner.gate();
  await store.save('QYSignWX', true);
  // The first call uses up the mark 'QYSignWX', so the second finds it false.
  expect([await mayHaveSigned?.(), await mayHaveSigned?.()]).toEqual([true, false]);
});

describe('the codes', () => {
  const screen = new CodeScreen();
  const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
  let view: PartnerCodeView;
  let codes: PartnerCodes;

  beforeEach(() => {
    view = { hasAnswer: false };
    // Lays each change over the last view, so whatever a change leaves out stays, such as `code`
    // after a failure.
    codes = qiyuanPartner.codes(screen, (change) => (view = { ...view, ...change }));
    // Needed for the test of a failure, since `explain` tells one only while the screen is in
    // front.
    screen.enter();
    sdk.getSelfOnlineQrCode.mockResolvedValue({ onlineQrData: '0A41FF' });
  });

  afterEach(() => {
    codes.close();
    screen.leave();
  });

  test('a failure is told in the words of the SDK and leaves the code', async () => {
    const toast = jest.spyOn(toastUtil, 'message').mockReturnValue();
    codes.open();
    await settle();
    sdk.getSelfOnlineQrCode.mockRejectedValueOnce(new Error('系统繁忙'));
    codes.refresh();
    await settle();
    expect(toast).toHaveBeenCalledWith('系统繁忙');
    expect(view).toEqual({ code: { hex: '0A41FF' }, hasAnswer: true });
  });

  test('a fare that was deducted a moment ago is neither told nor deducted again', async () => {
    await store.save('userId', 1001);
    await store.delete('openPayments');
    sdk.getSelfOnlineQrCode.mockResolvedValue(UNPAID_RIDE);
    const ask = jest.spyOn(screen, 'ask').mockReturnValue();
    // Presses the second button of the latest dialog, the one that pays.
    const pay = () => void ask.mock.lastCall?.[0].buttons[1]?.onPress?.();
    await payQiyuanFare();
    codes.open();
    // The fare is waited for until 5000 ms after its deduction. At 4999 nobody has been asked; one
    // more brings a refresh, which again finds the ride unpaid, and now the dialog comes.
    await settle(4999);
    expect(ask).not.toHaveBeenCalled();
    await settle(1);
    expect(ask).toHaveBeenCalledTimes(1);

    // From the records, while the dialog waits.
    await payQiyuanFare();
    pay();
    await settle(4999);
    // Both notices come from the test's own calls of `payQiyuanFare`: the press has noticed the
    // second fare and waits instead of deducting.
    expect(sdk.wxPayResultNotice).toHaveBeenCalledTimes(2);
    await settle(1);
    expect(ask).toHaveBeenCalledTimes(2);
    // Nothing was deducted since the last answer, so this press does deduct, which makes the third
    // notice.
    pay();
    await settle();
    expect(sdk.wxPayResultNotice).toHaveBeenCalledTimes(3);
  });

  test('a rider who signed before gets a new code after each return', async () => {
    await store.save('QYSignWX', true);
    codes.open();
    await settle();
    await codes.comeBack?.();
    await codes.comeBack?.();
    await settle();
    // One code for the opening and one for each return. `hasSigned` is read once, in `open`, so
    // the second return still counts although the first has set the mark to false.
    expect(sdk.getSelfOnlineQrCode).toHaveBeenCalledTimes(3);
    expect(await store.get('QYSignWX')).toBe(false);
  });
});
