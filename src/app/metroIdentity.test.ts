/*
 * Lets the metro SDK ask for a rider's session and checks what it is given. The SDK's side is
 * `phone`, which sends the reminder and records the calls made to it; the gateway, the phone
 * confirmation and the dialog are mocked. Login and rider come from the real store, which is
 * filled anew before each test, and the outcome for a bound account is read from the event bus.
 */
import { confirmPhone, getSubwayToken } from '@/api/cardRelays';
import { RequestFailure } from '@/api/envelope';
import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { CGDTHelper } from '@/platform/CGDTHelper';
import { phone } from '@/platform/standIn/phone';

import { eventBus } from './eventBus';
import { registerUpdateUserInfoCallBack } from './metroIdentity';
import { store } from './store';

jest.mock('@/api/cardRelays', () => ({ getSubwayToken: jest.fn(), confirmPhone: jest.fn() }));
jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));

const dialog = jest.mocked(showDialog);
const gateway = jest.mocked(getSubwayToken);
const confirm = jest.mocked(confirmPhone);
const fail = jest.spyOn(toastUtil, 'fail').mockReturnValue();

const answer = <Data>(data: Data) => ({ code: '9000', data });
/**
 * Sending an event gives no promise to wait for, so a short real pause lets the work behind it
 * finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 30));
const sdkCalls = () => phone.calls.map(({ operation, args }) => [operation, ...args]);

async function ask() {
  phone.emit('CGMetroManager', 'EventReminder');
  await settle();
}

beforeAll(registerUpdateUserInfoCallBack);

beforeEach(async () => {
  jest.clearAllMocks();
  phone.calls.length = 0;
  await store.save('token', 't-1');
  await store.save('userId', 1001);
  // `truePhone` differs from `loginName`, so the test that moves an account can tell which of the
  // two is sent.
  await store.save('userInfo', { id: 1001, loginName: '13800000001', truePhone: '13800000002' });
});

it('lets the SDK go on, with one session for its two questions', async () => {
  gateway.mockResolvedValue(answer({ code: 200, userId: 'M1', token: 'm-1' }));
  // No reminder is sent by hand here: the status query alone has to lead to the session being
  // handed over.
  const status = await new Promise((resolve) => CGDTHelper.queryQrCodeStatus(resolve));
  expect(status).toEqual({ code: '9000', IsOpened: true });
  expect(gateway).toHaveBeenCalledTimes(1);
  expect(sdkCalls()).toEqual([['queryQrCodeStatus'], ['requestUserInfo', 'M1', 'm-1']]);
});

it('asks the gateway for nobody while no rider is logged in', async () => {
  await store.delete('token');
  await ask();
  expect(gateway).not.toHaveBeenCalled();
});

it('keeps a session back whose rider has logged out meanwhile', async () => {
  gateway.mockImplementation(async () => {
    // Another token is stored while the request runs, so the session that comes back belongs to a
    // login that is over.
    await store.save('token', 't-2');
    return answer({ code: 200, userId: 'M1', token: 'm-1' });
  });
  await ask();
  expect(gateway).toHaveBeenCalledTimes(1);
  expect(sdkCalls()).toEqual([]);
});

it('shows why there is no session and ends the one of the SDK', async () => {
  gateway.mockRejectedValue(new RequestFailure('地铁服务维护中'));
  await ask();
  expect(fail).toHaveBeenCalledWith('地铁服务维护中');
  // With no session to hand over, the SDK must not keep an earlier one.
  expect(sdkCalls()).toEqual([['clearUserInfo']]);
});

describe('an account that is bound to another phone', () => {
  const outcomes: string[] = [];
  // Added once for both tests, when the `describe` body runs, which is why `choose` empties the
  // list first.
  eventBus.addListener('onResultDTcard', ({ code }) => outcomes.push(code));

  async function choose(button: string) {
    outcomes.length = 0;
    // The details of the binding come as JSON text inside `message`: the other phone for the
    // question, and the id that the confirmation sends back.
    const message = '{"phone":"13900000009","subwayIdBus":77}';
    gateway.mockResolvedValue(answer({ code: 7001, message }));
    await ask();
    // The second reminder arrives while the question is still open and must not put it again.
    await ask();
    expect(dialog).toHaveBeenCalledTimes(1);
    const { content, buttons } = dialog.mock.lastCall![0];
    expect(content).toContain('已与其它手机号13900000009进行了绑定');
    // The mocked dialog stays unanswered until a button is pressed here.
    await buttons.find(({ text }) => text === button)!.onPress!();
    await settle();
  }

  it('stays there when the rider declines', async () => {
    await choose('暂不使用');
    expect(outcomes).toEqual(['9999']);
    expect(sdkCalls()).toEqual([['clearUserInfo']]);
    expect(confirm).not.toHaveBeenCalled();
  });

  it('moves to the rider who accepts', async () => {
    confirm.mockResolvedValue(answer(undefined));
    await choose('确定更换');
    expect(outcomes).toEqual(['9000']);
    // `phone` is the rider's `truePhone`, `oldPhone` the number from the gateway's message, and
    // `userId` the app's own id, not one of the metro's.
    expect(confirm).toHaveBeenCalledWith({
      subwayIdBus: 77,
      phone: '13800000002',
      oldPhone: '13900000009',
      userId: 1001,
    });
  });
});
