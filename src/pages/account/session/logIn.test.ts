/*
 * Runs a whole login, from the request to the opened app, against a gateway that is connected anew
 * for each test and can be told what to answer next on a path. The tests then look at what the
 * store holds, which events were heard and where the navigation was sent. The store is shared:
 * only `token` and `userInfo` are deleted before each test, so a test that depends on another key
 * saves or deletes it first.
 */
import { appLogin } from '@/api/account';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { loadRiderChanges, riderChanges } from '@/app/pageMemory';
import { store } from '@/app/store';
import { currentLayers, dialogsOnView } from '@/components/overlay/layers';
import { toastUtil } from '@/components/overlay/toast';
import { clearCookies } from '@/platform/clearCookies';
import { phone } from '@/platform/standIn/phone';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { logIn, loginPlace } from './logIn';

// Sends the phone report down the iPhone way: 'apple' as the manufacturer and the app's version as
// the model.
jest.mock('@/platform/os', () => ({ OS: 'ios' }));
jest.mock('@/platform/clearCookies');

/**
 * Navigation is only recorded here, no page is opened. `clearAllMocks` forgets the calls but keeps
 * these empty implementations for the next test.
 */
const reset = jest.spyOn(routerHelper, 'reset').mockReturnValue();
const replace = jest.spyOn(routerHelper, 'replace').mockReturnValue();
// A failure would wait for it, and outlive the test.
jest.spyOn(toastUtil, 'success').mockReturnValue();
/**
 * In the order in which `openApp` sends them. Tests compare this list with the whole of `heard`,
 * so a missing, repeated or misplaced event fails them.
 */
const events = ['userUpdata', 'userLogin', 'setDT', 'forBridgeLogin'] as const;

let gateway: Gateway;
let heard: string[];

/**
 * The greedy pattern cuts up to the last slash: '/universal/user/v1/savePhoneModel' becomes
 * 'savePhoneModel'.
 */
const paths = () => gateway.requests.map(({ path }) => path.replace(/.*\//, ''));

/**
 * Does not reject when a step of the login fails, because `logIn` ends in a catch. A test has to
 * look at the effects instead.
 */
async function logInAsOwner(): Promise<void> {
  const rider = { loginName: '13800000001', userPass: 'abc123', machineId: 555888 as const };
  await logIn(appLogin({ ...(await loginPlace()), ...rider }));
}

// Added once for all tests. The listeners look up `heard` when an event comes, so they fill the
// new list that `beforeEach` has put there.
beforeAll(() => events.forEach((name) => eventBus.addListener(name, () => heard.push(name))));

beforeEach(async () => {
  jest.clearAllMocks();
  heard = [];
  gateway = connectGateway();
  await store.delete('token');
  await store.delete('userInfo');
});

test('a login replaces whatever the last rider has left', async () => {
  // Leftovers of somebody else, which would show through if the login merged records or skipped a
  // key.
  await store.save('driverUserInfo', { ifDriver: 1, driverName: '上一位' });
  await store.save('xiwanTkInfo', { token: 'x', xiwanUserId: '1' });
  await store.save('QYData', 'x');
  await logInAsOwner();

  expect(await store.get('userId')).toBe(1001);
  expect(await store.get('userInfo')).toMatchObject({ loginName: '13800000001' });
  // The record is replaced as a whole: a `driverName` that had stayed would fail `toEqual`.
  expect(await store.get('driverUserInfo')).toEqual({ ifDriver: 0 });
  expect(await store.get('xiwanTkInfo')).toBeNull();
  expect(await store.get('QYData')).toBeNull();
  expect(phone.calls).toContainEqual({
    module: 'CGMetroManager',
    operation: 'clearUserInfo',
    args: [],
  });
  expect(heard).toEqual(events);
  expect(reset).toHaveBeenCalledWith({ name: 'MainTabPage' });
});

// The rider who logs in has the id 1001. With 1001 as the last id the line directions stay and
// nothing is reset; with 1002 they are gone, and cookies and rider count each show one reset.
test.each([
  ['the same rider finds', 1001, ['12_0'], 0],
  ['another rider does not find', 1002, null, 1],
])('%s the habits and web logins of the last one', async (_, lastUserId, kept, resets) => {
  // Without a stored count the loading starts from 0, so `resets` is also the exact count to
  // expect below.
  await store.delete('riderChanges');
  await loadRiderChanges();
  await store.save('lastUserId', lastUserId);
  await store.save('userLineDirection', ['12_0']);
  await logInAsOwner();
  expect(await store.get('userLineDirection')).toEqual(kept);
  expect(clearCookies).toHaveBeenCalledTimes(resets);
  expect(riderChanges()).toBe(resets);
  // Loaded once more, to show that the count was stored and not merely held in memory.
  await loadRiderChanges();
  expect(riderChanges()).toBe(resets);
});

test('an iPhone reports the version of the app, and goes on when that fails', async () => {
  gateway.next('/universal/user/v1/savePhoneModel', { code: '5000', message: '' });
  await logInAsOwner();
  // The report is the last request of a login, and is recorded although its answer is a failure.
  expect(gateway.requests.at(-1)?.data).toMatchObject({ phoneManufacturer: 'apple' });
  expect(reset).toHaveBeenCalledTimes(1);
});

test('nothing can be tapped before the app has opened', async () => {
  // The check runs at the very moment the app is opened, while the progress layer must still be
  // there.
  reset.mockImplementationOnce(() =>
    expect(currentLayers()).toContainEqual(expect.objectContaining({ label: '登录中' })),
  );
  await logInAsOwner();
  // A failed expectation inside `reset` is thrown into `logIn`, which catches it. Only
  // `toHaveReturned` brings it to light, as a call that threw does not count as returned.
  expect(reset).toHaveReturned();
});

test('an account that is being cancelled gets its own page', async () => {
  gateway.riders.owner.cancelledAt = '2025-01-01 08:00:00';
  await logInAsOwner();
  // The rider is stored and announced before the cancellation is asked about, so the events come
  // even though the app stays shut.
  expect(heard).toEqual(events);
  expect(replace).toHaveBeenCalledWith({
    name: 'LoginOutPage',
    params: { createTime: '2025-01-01 08:00:00' },
  });
  expect(reset).not.toHaveBeenCalled();
  expect(paths()).not.toContain('savePhoneModel');
});

// The three fail at different stages: the first right after the token is stored, the second before
// the rider is announced, the third after that.
test.each(['readAgreementConfirm', 'getUser', 'getApplyCancellation'])(
  'the session stays, and the login page tells why, when %s fails',
  async (operation) => {
    const path = {
      readAgreementConfirm: '/universal/user/agreementread/readAgreementConfirm',
      getUser: '/auth/auth/user/getUser',
      getApplyCancellation: '/auth/auth/user/getApplyCancellation',
    }[operation]!;
    gateway.next(path, { code: '5000', message: '系统繁忙' });
    await store.save('custoToken', 'of the last rider');
    await store.save('driverUserInfo', { ifDriver: 1, driverName: '上一位' });
    const tell = jest.spyOn(toastUtil, 'fail');
    await logInAsOwner();
    // The token is saved before any of these requests, and no failure takes it back.
    expect(await store.get('token')).toMatch(/^t-1001/);
    expect(await store.get('custoToken')).toBeNull();
    // Holds for both outcomes: a record that was only cleared, and one already replaced by the new
    // rider's when `getApplyCancellation` fails.
    expect((await store.get('driverUserInfo'))?.driverName).toBeUndefined();
    expect(tell).toHaveBeenCalledWith('系统繁忙');
    expect(dialogsOnView(currentLayers())).toEqual([]);
    expect(reset).not.toHaveBeenCalled();
  },
);

// The last one: an app that is too old stays so.
test('an outdated app goes no further than its update', async () => {
  gateway.next('/universal/user/v1/upgrade-version', { data: { apkAddress: '/images/app.apk' } });
  await logInAsOwner();
  // `openApp` asks for the update after it has fetched the user but before it stores or announces
  // him, so neither trace may be found.
  expect(await store.get('userInfo')).toBeNull();
  expect(heard).toEqual([]);
  expect(reset).not.toHaveBeenCalled();
});
