/*
 * Runs the partners behind the gateway against a scripted one. The table puts one chosen answer in
 * the way of a check and looks at its result and at the requests it took; the last test follows
 * the codes through three minutes of fake time.
 */
import { store } from '@/app/store';
import { yuao } from '@/codes/cities';
import { CodeScreen } from '@/codes/CodeScreen';
import { currentLayers } from '@/components/overlay/layers';
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';
import type { ScriptedAnswer } from '../../../../gateway/Script';

import { lanhePartner } from './lanhePartner';
import type { PartnerCodeView } from './Partner';
import { thirdPartner } from './thirdPartner';

const LANHE = '/ewm-card/lanhe-call/v1';
const THIRD = '/ewm-card/third-service/v1';

const third = thirdPartner(yuao);
const refused = { code: '500', message: '系统繁忙' };

let gateway: Gateway;

beforeEach(async () => {
  jest.useFakeTimers();
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
});
afterEach(() => jest.useRealTimers());

// The number counts the requests until the check ends: `thirdPartner` makes up to three,
// `lanhePartner` up to two. A refused `getThirdCardInfo` is the second of three and gives 2; a
// `userState` of 1 ends the check after 1.
test.each<[string, string, ScriptedAnswer, string | undefined, number]>([
  ['a signed rider', `${THIRD}/zfbSignQuery`, { data: { signStatus: '1' } }, 'open', 3],
  ['one who has not signed', `${THIRD}/zfbSignQuery`, { data: { signStatus: 0 } }, 'unsigned', 3],
  ['one without a card', `${THIRD}/getThirdCardInfo`, refused, 'failed', 2],
  ['a signed rider', `${LANHE}/zfbSignQuery`, { data: { signState: '1' } }, 'open', 2],
  ['one who has not signed', `${LANHE}/zfbSignQuery`, { data: { signState: 0 } }, 'unsigned', 2],
  ['one who is leaving', `${LANHE}/getLanheUserInfo`, { data: { userState: 1 } }, undefined, 1],
  ['one of whom nothing is said', `${LANHE}/getLanheUserInfo`, { data: {} }, undefined, 1],
])('the gate and %s: %s', async (_, path, answer, state, requests) => {
  gateway.next(path, answer);
  const { gate } = path.startsWith(THIRD) ? third : lanhePartner;
  const checked = gate().check(() => true);
  // A refusal rejects the check itself. Here that is written as 'failed', the state that
  // `partnerGate` makes of it on a first check.
  expect(await checked.catch(() => 'failed')).toBe(state);
  expect(gateway.requests).toHaveLength(requests);
});

test('a code a minute; a failure leaves the last one and tells of a debt once', async () => {
  const code = `${THIRD}/getQrCode`;
  const toast = jest.spyOn(toastUtil, 'reason');
  // These two answers are used up first: the code at 0 s and the unbound phone at 60 s. The debt
  // below then answers at 120 s and at 180 s.
  gateway.next(code, { data: { qrcode: '0A41FF' } }, { code: '6006', message: '请先绑定手机号' });
  gateway.always(code, { code: '3112', message: '欠费' });
  const screen = new CodeScreen();
  screen.enter();
  let view: PartnerCodeView = { hasAnswer: false };
  const codes = third.codes(screen, (change) => (view = { ...view, ...change }));

  codes.open();
  await jest.advanceTimersByTimeAsync(0);
  expect(view).toEqual({ code: { hex: '0A41FF' }, hasAnswer: true });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ message: '请先绑定手机号' }));
  await jest.advanceTimersByTimeAsync(120_000);
  expect(view.code).toEqual({ hex: '0A41FF' });
  // The debt has been refused twice by now, yet one dialog is open.
  expect(currentLayers().flatMap(({ label }) => label ?? [])).toHaveLength(1);
  // One request on opening and three from the timer, each naming the same city.
  expect(gateway.requests.map(({ data }) => data)).toEqual(Array(4).fill({ thirdType: '5' }));

  codes.close();
  screen.leave();
});
