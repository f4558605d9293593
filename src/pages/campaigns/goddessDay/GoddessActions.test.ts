/*
 * Drives the goddess-day actions against a real feed, while the API, the real-name gate,
 * navigation, the store, toasts and the group loads are mocked. What is checked is the order of
 * the checks, the guard against doing a thing twice, and what a reload may overwrite. Tests that
 * replace `feed.init` look at the time before fresh data arrives; those that call it for real look
 * at how answers are merged into the state.
 */
import { getUserSkinForGirl, getUserSkinListForGirl } from '@/api/account';
import type { Endpoint } from '@/api/endpoint';
import { checkUserIsBindV2, shareFriendCode, shareFriendList } from '@/api/invitations';
import { userOrderList } from '@/api/mall';
import { takeRafflePrize, userGpDoMission, userPrizeTrueDetail } from '@/api/missions';
import type { UserRecord } from '@/api/userRecord';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { loadGroupAlone, loadStatus } from '@/missions/loadGroup';

import { GoddessActions, OPENING_MS } from './GoddessActions';
import { GoddessFeed } from './GoddessFeed';
import { BOX_GROUP, getOrderGoodsInfo } from './goddessView';

// Jest lifts these calls above the imports. The automatic mocks return undefined until a test or
// `beforeEach` gives them an answer.
jest.mock('@/api/account');
jest.mock('@/api/invitations');
jest.mock('@/api/mall');
jest.mock('@/api/missions');
jest.mock('@/app/gates/RealNameCheck');
jest.mock('@/app/navigation/routerHelper');
jest.mock('@/app/store');
jest.mock('@/components/overlay/toast');
jest.mock('@/missions/loadGroup');

/**
 * Gives a feed that holds just the skin mission, in the wanted claim state; 0 means that the skins
 * can be claimed. `show` records the dialogs asked for.
 */
function open(claimState = 0) {
  const feed = new GoddessFeed();
  const claim = { missionId: 273, missionGroupCode: 72, runStatus: claimState };
  feed.state.set({ skinStatusData: { userMissionStList: [claim] } });
  const show = jest.fn();
  return { feed, show, actions: new GoddessActions(feed, show) };
}

// The reset also drops implementations, so the defaults are set again before each test: the gate
// passes at once, endpoints succeed without data, and group loads give undefined, which the feed
// takes as failed.
beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers();
  jest.mocked(RealNameCheck).mockImplementation(async (_, onOk) => onOk({} as UserRecord));
  const loads = [shareFriendList, checkUserIsBindV2, userOrderList];
  for (const load of [...loads, getUserSkinForGirl, getUserSkinListForGirl])
    jest.mocked<Endpoint<never, unknown>>(load).mockResolvedValue({ code: '9000' });
  for (const load of [loadStatus, loadGroupAlone]) jest.mocked(load).mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

test('a closed window stops an action before the gate; help meets the gate first', async () => {
  const { feed, actions } = open();
  // The server's time lies one second past the end.
  const over = { nowTime: '2026-03-09 00:00:00', actEndTime: '2026-03-08 23:59:59' };
  feed.state.set({ activityRulesData: over });
  await actions.claim();
  expect(RealNameCheck).not.toHaveBeenCalled();
  // Help goes through the gate before it looks at the window, so the gate is counted once, yet
  // both actions give the notice.
  await actions.handleHelpInvite();
  expect(RealNameCheck).toHaveBeenCalledTimes(1);
  expect(jest.mocked(toastUtil.message).mock.calls.flat()).toEqual(
    Array(2).fill('活动已结束，感谢您的参与'),
  );
});

// Columns are the claim state, the stored card type, the dialogs and the toasts. State 0 sends a
// claim that is answered with 6006; -1 shows the barred dialog; -2 stays silent for card type 1
// and explains itself for a missing one.
test.each([
  [0, 1, [], ['领取失败，请稍后重试']],
  [-1, 1, [{ kind: 'skin', isBarred: true }], []],
  [-2, 1, [], []],
  [-2, null, [], ['本活动暂不支持非中国大陆实名认证用户参与']],
])('no skins in claim state %d with card type %j', async (state, cardType, dialogs, toasts) => {
  const { actions, show } = open(state);
  jest.mocked(store.get).mockResolvedValue(cardType);
  jest.mocked(userGpDoMission).mockResolvedValue({ code: '6006' });
  await actions.claim();
  expect(show.mock.calls.flat()).toEqual(dialogs);
  expect(jest.mocked(toastUtil.message).mock.calls.flat()).toEqual(toasts);
});

// The error is not a refusal, so no toast appears. As `init` is replaced, no load begins that
// could release the claim, and the second tap sends nothing.
test('a claim without an answer is no failure: the reload tells, and none is sent before', async () => {
  const { feed, actions } = open();
  const init = jest.spyOn(feed, 'init').mockResolvedValue();
  jest.mocked(userGpDoMission).mockRejectedValue(new Error('offline'));
  await actions.claim();
  expect(init).toHaveBeenCalledTimes(1);
  await actions.claim();
  expect(userGpDoMission).toHaveBeenCalledTimes(1);
  expect(toastUtil.message).not.toHaveBeenCalled();
});

// The first answer has a title but no url. Only the second opens the sheet, with imgFriend passed
// on as img.
test('an invitation without a link is asked for again, and opens no sheet until it has one', async () => {
  const { actions, show } = open();
  jest
    .mocked(shareFriendCode)
    .mockResolvedValueOnce({ code: '9000', data: '{"title":"t"}' })
    .mockResolvedValueOnce({ code: '9000', data: '{"url":"u","imgFriend":"i"}' });
  await actions.invite();
  await actions.invite();
  expect(show.mock.calls).toEqual([[{ kind: 'invite', invitation: { url: 'u', img: 'i' } }]]);
});

// Flag 2 still allows entering a code, so the typed A1 survives; with 3 the server's B2 replaces
// it.
test.each([
  [2, 'A1'],
  [3, 'B2'],
])('a reload with the flag %d leaves the code %s', async (invFlag, code) => {
  const { feed } = open();
  feed.state.set({ inviteCode: 'A1' });
  jest
    .mocked(checkUserIsBindV2)
    .mockResolvedValue({ code: '9000', data: { invFlag, shareCode: 'B2' } });
  await feed.init();
  expect(feed.state.current().inviteCode).toBe(code);
});

test('an opened box is not offered again while the reload is under way', async () => {
  const { feed, actions } = open();
  // A promise that never settles stands for a slow reload, so the drawn prize can only have come
  // from the action itself.
  jest.spyOn(feed, 'init').mockReturnValue(new Promise(() => {}));
  feed.state.set({ prizeDetailsMap: { 9: { userPrizeId: 9, prizeType: 3, takeStatus: 0 } } });
  const data = { prizeType: 1, prizeName: '乘车券*3' };
  jest.mocked(takeRafflePrize).mockResolvedValue({ code: '9000', data } as never);
  await actions.handleTakeRafflePrize(9);
  await jest.advanceTimersByTimeAsync(OPENING_MS);
  const order = { orderTrans: { transRelNo: '9' } } as never;
  // The box was stored under the number 9 and the order names it as text; object keys are strings,
  // so the two meet.
  expect(getOrderGoodsInfo(order, feed.state.current().prizeDetailsMap)).toEqual({
    goodsName: '乘车券*3',
  });
});

// The detail of box 9 fails and that of box 10 arrives. Merging over the held map keeps the first
// and adds the second.
test('a box stays what it was known to be where its detail fails to load', async () => {
  const { feed } = open();
  const closed = { userPrizeId: 9, prizeType: 3, takeStatus: 0 };
  feed.state.set({ prizeDetailsMap: { 9: closed } });
  const orders = [{ orderTrans: { transRelNo: '9' } }, { orderTrans: { transRelNo: '10' } }];
  jest.mocked(userOrderList).mockResolvedValue({ code: '9000', data: orders } as never);
  jest
    .mocked(userPrizeTrueDetail)
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ code: '9000', data: { prizeType: 1 } });
  await feed.init();
  expect(feed.state.current().prizeDetailsMap).toEqual({ 9: closed, 10: { prizeType: 1 } });
});

// The second tap follows a finished first one, so it is the remembered success that stops it, not
// a request still running.
test('skins are claimed once, however slow the reload', async () => {
  const { feed, actions } = open();
  jest.spyOn(feed, 'init').mockResolvedValue();
  jest.mocked(userGpDoMission).mockResolvedValue({ code: '9000' });
  for (const tap of [actions.claim, actions.claim]) await tap();
  expect(userGpDoMission).toHaveBeenCalledTimes(1);
});

test('a box can be bought again once newer rights have come, whatever else fails', async () => {
  const { feed, actions } = open();
  const right = { missionId: 276, missionGroupCode: 74 };
  const rights = { userMissionStList: [{ ...right, runStatus: 0 }] };
  feed.state.set({
    purchaseQualificationData: rights,
    activityRulesData: { missionList: [{ ...right, codeDicJs: { goodsId: 1, priceSkuNo: 2 } }] },
  });
  // Returns the running total of navigations, so [1, 1] means that the second attempt went
  // nowhere.
  const bought = async () => {
    await actions.handlePurchaseBlindBox();
    return jest.mocked(routerHelper.navigateForAPI).mock.calls.length;
  };
  expect([await bought(), await bought()]).toEqual([1, 1]);
  jest.mocked(userOrderList).mockRejectedValue(new Error('offline'));
  // Only the box group's rights arrive, while orders and skin status fail; that alone must release
  // the purchase.
  jest
    .mocked(loadStatus)
    .mockImplementation(async (group) => (group === BOX_GROUP ? rights : undefined));
  await feed.init();
  expect(await bought()).toBe(2);
});

test('leaving while a box opens cancels its prize and the reload', async () => {
  const { actions, show } = open();
  jest.mocked(takeRafflePrize).mockResolvedValue({ code: '9000' });
  await actions.handleTakeRafflePrize(9);
  // One millisecond before the prize is due. After `close` the full time passes again, and neither
  // the prize nor a reload follows.
  await jest.advanceTimersByTimeAsync(OPENING_MS - 1);
  actions.close();
  await jest.advanceTimersByTimeAsync(OPENING_MS);
  expect(show.mock.calls).toEqual([[{ kind: 'opening' }]]);
  expect(userOrderList).not.toHaveBeenCalled();
});
