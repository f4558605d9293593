/*
 * Runs FortuneCampaign against mocked mission calls, session and toasts, and checks what it keeps
 * when calls fail, overlap or answer after closing. Each test takes a campaign from open(), which
 * has already loaded once with good answers, and then swaps single answers for its case. Call
 * counts therefore include that first load unless a mock is cleared.
 */
import {
  getMissionGroup,
  getUserCashGp,
  getUserGpMissionStatus,
  getUserTakePrize,
  userGpDoMission,
  userOneMisStList,
} from '@/api/missions';
import { isUserLogin } from '@/app/session';
import { toastUtil } from '@/components/overlay/toast';

import { FortuneCampaign } from './FortuneCampaign';

jest.mock('@/api/missions');
jest.mock('@/app/session');
jest.mock('@/components/overlay/toast');

const cards = jest.mocked(getUserCashGp);
const status = jest.mocked(getUserGpMissionStatus);
const held = [{ missionGpCode: '71-01', balance: 1 }];
/**
 * Its status 1 lets userTakePrize try to take the prize, and its mission id 5 is what the sign-in
 * must report.
 */
const entry = { missionId: 5, missionGroupCode: 70, runStatus: 1 };

async function open() {
  jest.resetAllMocks();
  jest.mocked(isUserLogin).mockResolvedValue(true);
  cards.mockResolvedValue({ code: '9000', data: held });
  jest.mocked(getMissionGroup).mockResolvedValue({ code: '9000', data: { groupCode: 70 } });
  // Two entries are needed: the sign-in id is read from the second one of the tasks group.
  status.mockResolvedValue({ code: '9000', data: { userMissionStList: [entry, entry] } });
  const campaign = new FortuneCampaign();
  await campaign.init();
  return campaign;
}

test('a failed step stops no other, and empties nothing', async () => {
  const campaign = await open();
  const before = campaign.state.current();
  cards.mockRejectedValue(new Error('offline'));
  // Clearing drops the calls of open(), so the list below holds the second load alone.
  status.mockClear().mockResolvedValue({ code: '6006' });
  await campaign.init();
  expect(status.mock.calls.map(([body]) => body.missionGroupCode)).toEqual([71, 68, 70]);
  expect(campaign.state.current()).toEqual(before);
});

test('an older load does not overrule a newer one', async () => {
  const campaign = await open();
  // The inner load starts and ends while the outer one still waits for its cards. The outer empty
  // list arrives last and must be dropped.
  cards.mockImplementationOnce(async () => {
    await campaign.init();
    return { code: '9000', data: [] };
  });
  await campaign.init();
  expect(campaign.state.current().fuCardList).toEqual(held);
});

test('nothing reads as done without success, or after the screen has closed', async () => {
  const campaign = await open();
  const closeDialog = jest.fn();
  jest.mocked(userGpDoMission).mockResolvedValueOnce({ code: '6006' });
  jest.mocked(getUserTakePrize).mockResolvedValue({ code: '6006' });
  expect(await campaign.handleSynthesize(1)).toBeUndefined();
  await campaign.userTakePrize(entry, closeDialog);
  // The dialog closes even though the prize was refused.
  expect(closeDialog).toHaveBeenCalledTimes(1);

  jest.mocked(userGpDoMission).mockResolvedValue({ code: '9000' });
  // The campaign closes while the report is under way, so its good answer may bring neither a
  // toast nor a load.
  const signing = campaign.handleDailySign();
  campaign.close();
  await signing;
  expect(userGpDoMission).toHaveBeenLastCalledWith({ missionGroupCode: 68, missionId: 5 });
  expect(toastUtil.success).not.toHaveBeenCalled();
  expect(cards).toHaveBeenCalledTimes(1);
});

test('no action waits for the load that follows it', async () => {
  const campaign = await open();
  jest.mocked(userGpDoMission).mockResolvedValue({ code: '9000' });
  // This promise never settles: an action that awaited its load would hang here.
  cards.mockReturnValue(new Promise(() => {}));
  await campaign.handleExchangeLottery();
  await campaign.doShareComplete();
  await campaign.handleDailySign();
  expect(userGpDoMission).toHaveBeenCalledTimes(3);
});

test('each set is exchanged at once, also after an earlier one and whatever fails to load', async () => {
  const campaign = await open();
  jest.mocked(userGpDoMission).mockResolvedValue({ code: '9000' });
  for (const load of [cards, status, jest.mocked(userOneMisStList)])
    load.mockRejectedValue(new Error('offline'));
  await campaign.handleExchangeLottery();
  await campaign.handleExchangeLottery();
  expect(userGpDoMission).toHaveBeenCalledTimes(2);
});

test('after an exchange without an answer the cards are loaded before the next one', async () => {
  const campaign = await open();
  const send = jest.mocked(userGpDoMission).mockResolvedValue({ code: '9000' });
  // Each call makes a new array, because the campaign compares card lists by identity and not by
  // content.
  const newCards = () => cards.mockResolvedValue({ code: '9000', data: [...held] });
  send.mockImplementationOnce(async () => {
    newCards();
    // This load puts a new list on view during the exchange. That later list is the one in doubt
    // once the answer is lost.
    await campaign.init();
    cards.mockRejectedValue(new Error('offline'));
    throw new Error('timeout');
  });
  const tap = async () => {
    await campaign.handleExchangeLottery();
    // Gives the load that the action does not await time to finish.
    await new Promise(setImmediate);
  };
  await tap();
  newCards();
  status.mockRejectedValue(new Error('offline'));
  await tap();
  // The second tap only loaded the cards. The failed status calls do not matter, so the third tap
  // may send.
  expect(send).toHaveBeenCalledTimes(1);
  await tap();
  expect(send).toHaveBeenCalledTimes(2);
});
