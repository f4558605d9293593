/*
 * Checks that a mission is not reported twice while the first report may still count. The API is
 * mocked and `reload` loads nothing, so the tests begin and end loads by hand through `justDone`.
 * Whether a second tap reports again depends on a load that began after the report and succeeded.
 */
import { RequestFailure } from '@/api/envelope';
import { getUserDoMission } from '@/api/missions';
import { JustDone } from '@/missions/JustDone';

import { Exchanges } from './Exchanges';

jest.mock('@/api/missions');

const report = jest.mocked(getUserDoMission);
const ticket = { missionGroupCode: 64, missionId: 1 };

function open() {
  // The mock is shared by the whole module, so calls and answers of the test before must go.
  report.mockReset().mockResolvedValue({ code: '9000', data: { userMissionId: 7 } });
  const reload = jest.fn(() => Promise.resolve());
  const take = jest.fn(() => Promise.resolve(undefined));
  const justDone = new JustDone(reload);
  const exchanges = new Exchanges({ justDone, reload });
  return { justDone, reload, take, tap: () => exchanges.reportThenTake(ticket, take) };
}

it('reloads after a failed take, and reports no second time until a load has answered', async () => {
  const { justDone, reload, take, tap } = open();
  const endEarlierLoad = justDone.beginLoad();
  // The take ends, with success, a load begun before the report, and itself gives undefined. The
  // kept report must survive that.
  take.mockImplementationOnce(() => Promise.resolve(void endEarlierLoad(true)));
  // The second tap finds the first under way and does nothing, hence one reload.
  await Promise.all([tap(), tap()]);
  expect(reload).toHaveBeenCalledTimes(1);

  await tap();
  expect(report).toHaveBeenCalledTimes(1);
  expect(take).toHaveBeenNthCalledWith(2, { ...ticket, userMissionId: 7 });

  justDone.beginLoad()(true);
  await tap();
  expect(report).toHaveBeenCalledTimes(2);
});

it('only loads again while nobody knows whether a report has counted', async () => {
  const { justDone, reload, take, tap } = open();
  report.mockRejectedValueOnce(new RequestFailure(''));
  await tap();
  await tap();
  expect(report).toHaveBeenCalledTimes(1);
  expect(reload).toHaveBeenCalledTimes(2);
  expect(take).not.toHaveBeenCalled();

  // After this load the mission may be reported afresh, and this time the default answer lets the
  // take follow.
  justDone.beginLoad()(true);
  await tap();
  expect(take).toHaveBeenCalledTimes(1);
});

// The number is how many reloads follow. With 0 the tap also gives undefined; with 1 it gives an
// object without `taken`.
it.each([
  ['a refusal', () => Promise.reject(new RequestFailure('当前积分不足', '3102')), 0],
  ['a missing phone number', () => Promise.resolve({ code: '6006' }), 0],
  ['no answer', () => Promise.reject(new RequestFailure('')), 1],
  ['a bare text', () => Promise.resolve({ code: '' }), 1],
])(
  'takes nothing after %s, and reloads if the report may have counted',
  async (_, answer, loads) => {
    const { reload, take, tap } = open();
    report.mockImplementation(answer);
    expect(!!(await tap())).toBe(loads > 0);
    expect(take).not.toHaveBeenCalled();
    expect(reload).toHaveBeenCalledTimes(loads);
  },
);
