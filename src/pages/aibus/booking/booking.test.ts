/*
 * Tests how a schedule picks and keeps a departure, how days are named, what book makes of
 * different answers, and how passengers are chosen and stored. The schedule functions are called
 * directly, while booking and passenger tests go through connectGateway, whose next sets the
 * answer for a coming request.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { cancelBus, queryPlan, queryUserPlanList } from '@/api/driverless';
import { ScreenLife } from '@/app/ScreenLife';
import { clearLastRider } from '@/app/session';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway } from '../../../../gateway/createGateway';
import { PassengerChoice } from '../passengers/PassengerChoice';

import { book } from './book';
import { dayTexts, noSchedule, withAnswer } from './schedule';

const SERVICE = '/ewm-driverless/driverless/v2';
const message = jest.spyOn(toastUtil, 'message').mockImplementation();

/** Departures by id; those below 10 are sold out. */
const day = (dateStr: string, ...ids: number[]) => ({
  dateStr,
  routeResps: ids.map((id) => ({ id, beginTime: '', hasOnline: id < 10 ? 0 : 3 })),
});

// In the first case 1 is sold out, so 11 is taken. In the second, day a is sold out and still
// gives 1, not 11 from day b.
test('at first the earliest departure with seats is chosen, of a sold-out day the first', () => {
  expect(withAnswer(noSchedule, [day('a', 1, 11, 12)]).planId).toBe(11);
  expect(withAnswer(noSchedule, [day('a', 1, 2), day('b', 11)]).planId).toBe(1);
});

test.each([
  ['an earlier day and departure drop out', [day('b', 22, 23)], 'b', 22],
  ['the departure drops out', [day('a', 11), day('b', 21, 23)], 'b', undefined],
  ['the day drops out', [day('c', 31)], 'c', undefined],
])('%s', (_, answer, dateStr, planId) => {
  // The rider starts from day b, departure 22. Losing 22 leaves b without a choice, and losing b
  // moves on to c without choosing 31, although it has seats.
  const fresh = withAnswer({ ...noSchedule, dateStr: 'b', planId: 22 }, answer);
  expect([fresh.dateStr, fresh.planId]).toEqual([dateStr, planId]);
});

test('days are named from the phone’s calendar', () => {
  // Months count from 0, so this is Sunday 15 March, 23:00. From that hour the 16th is 0 full days
  // ahead; from the day's start it is 1, hence 明天.
  const now = new Date(2026, 2, 15, 23).getTime();
  const labels = [14, 15, 16, 17].map((date) => dayTexts(`2026-03-${date}`, now).label);
  expect(labels).toEqual(['周六', '今天', '明天', '周二']);
});

test.each([
  [{ code: '9000' }, true],
  [{ code: '6006' }, false],
  [{ code: '4001' }, 'failed'],
  [{ text: 'busy' }, 'failed'],
])('a booking answered with %j is made: %s', async (answer, isMade) => {
  connectGateway().next(`${SERVICE}/addUserPlan`, answer);
  const booked = book(new ScreenLife(), { planId: 1, passengers: [{ id: 2 }] });
  expect(await booked.catch(() => 'failed')).toBe(isMade);
});

test('a booking whose answer was lost is found, unless it has been cancelled', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  await store.save('token', 't-1001-1');
  const gateway = connectGateway();
  const lineUuid = '3002_0';
  const planId = (await queryPlan({ lineUuid })).data![1]!.routeResps![0]!.id;
  const order = () =>
    book(new ScreenLife(), { planId, lineUuid, passengers: [{ id: 100102 }, { id: 100101 }] });
  const loseOne = async () => {
    gateway.next(`${SERVICE}/addUserPlan`, { lost: true });
    await expect(order()).rejects.toThrow();
  };
  const cancel = async () => cancelBus((await queryUserPlanList()).data![0]!);
  const sent = () => gateway.requests.filter(({ path }) => path.endsWith('addUserPlan')).length;

  await loseOne();
  expect([await order(), sent()]).toEqual([true, 1]);
  await cancel();
  await loseOne();
  await cancel();
  // One send is lost and then found without sending again, a second is lost after the
  // cancellation, and a third goes out because the seats found are cancelled.
  expect([await order(), sent()]).toEqual([true, 3]);
});

describe('the choice of passengers', () => {
  async function choosing(answer: object) {
    await store.save('checkedUser', [{ id: 9, idCard: 'kept' }, '2']);
    connectGateway().next(`${SERVICE}/queryUserList`, answer);
    const choice = new PassengerChoice();
    await choice.load();
    return choice;
  }

  test('holds three in tick order; one whom the list lacks does not count', async () => {
    const choice = await choosing({ data: [1, 2, 3, 4].map((id) => ({ id })) });
    // 2 is already held from storage and 9 is not in the list, so 4 and 1 fill the three places
    // and 3 is refused.
    for (const id of [4, 1, 3]) choice.toggle({ id });
    expect(message).toHaveBeenLastCalledWith('最多可添加3位乘车人！');
    await choice.confirm();
    expect(await store.get('checkedUser')).toEqual([{ id: 2 }, { id: 4 }, { id: 1 }]);
  });

  test('lies in no plain storage, and is gone for the next rider', async () => {
    await choosing({ data: [] });
    // Jest's toContain fails on null, so an entry must exist here, only without the readable card
    // text.
    expect(await AsyncStorage.getItem('checkedUser')).not.toContain('kept');
    await clearLastRider(1002);
    expect(await store.get('checkedUser')).toBeNull();
  });

  test('keeps the stored records where the list has never come', async () => {
    await (await choosing({ code: '4001' })).confirm();
    // Without a list nobody can be judged missing, so 9 stays with its card and the bare '2'
    // becomes a record.
    expect(await store.get('checkedUser')).toEqual([{ id: 9, idCard: 'kept' }, { id: '2' }]);
  });
});
