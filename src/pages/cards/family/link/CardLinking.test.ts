/*
 * Follows CardLinking from a tapped relation to a linked card: choose asks whether there is room
 * and opens the form, and link sends what was typed. The gateway answers from scripts, while
 * toasts and the change of screen are spied on and do nothing. Each case gets its own linking from
 * setUp.
 */
import { NETWORK_FAILURE } from '@/api/http';
import { routerHelper } from '@/app/navigation/routerHelper';
import { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway } from '../../../../../gateway/createGateway';

import { CardLinking } from './CardLinking';

const ROOM = '/ewm-card/home/v1/homeBildRestrict';
const LINK = '/ewm-card/home/v1/homeCardBind';
const child = { homeType: 3, homeTypeName: '子女', skipType: '2' };
/**
 * One skipType is a string and the other a number, so both forms are covered.
 */
const mother = { homeType: 2, homeTypeName: '母亲', skipType: 1 };

async function setUp() {
  // Removes the former case's spies first. Spying again on a method still spied on would return
  // the old spy with its calls.
  jest.restoreAllMocks();
  const gateway = connectGateway();
  await store.save('token', 't-1001-1');
  const toasts = jest.spyOn(toastUtil, 'message').mockImplementation();
  const replace = jest.spyOn(routerHelper, 'replace').mockImplementation();
  const linking = new CardLinking(new ScreenLife());
  const pupil = { cardNo: '1', name: '陈果', idCardAll: '1'.repeat(18), studentNo: '7' };
  // Fills in the form, so that link has something complete to send.
  Object.assign(linking.typed, pupil);
  return { gateway, toasts, replace, linking };
}

it('opens the form of the type tapped last, and none for an unknown kind', async () => {
  const { gateway, linking } = await setUp();
  await linking.choose({ ...child, skipType: 3 });
  expect(linking.current().isOpen).toBe(false);
  // Holds back the first answer, the mother's. It comes after the child's and must not bring the
  // elderly form back.
  gateway.next(ROOM, { delay: 30 });
  await Promise.all([linking.choose(mother), linking.choose(child)]);
  expect(linking.current()).toEqual({ kind: 'school', isOpen: true });
});

it.each([
  [{ code: '9000', data: false }, '此类型卡绑定已上限'],
  [{ code: '6006', message: '请先绑定手机号' }, '请先绑定手机号'],
  [{ text: '<html>proxy</html>' }, NETWORK_FAILURE],
])('opens no form where the limit check says %j', async (answer, text) => {
  const { gateway, toasts, linking } = await setUp();
  gateway.next(ROOM, answer);
  await linking.choose(child);
  expect(toasts.mock.calls).toEqual([[text]]);
  expect(linking.current().isOpen).toBe(false);
});

it('links once for two taps', async () => {
  const { gateway, replace, linking } = await setUp();
  await linking.choose(child);
  // The second call starts before the first has been answered.
  await Promise.all([linking.link(), linking.link()]);
  expect(gateway.requests.filter(({ path }) => path === LINK)).toHaveLength(1);
  expect(replace.mock.calls).toEqual([[{ name: 'NursingModePage' }]]);
});

// The second column is what toastUtil.message is given. A refusal without a message falls back to
// the network text, while code 3301 and a dropped request must not go through message at all.
it.each([
  [{ code: '6006', message: '请先绑定手机号' }, ['请先绑定手机号']],
  [{ code: '6006' }, [NETWORK_FAILURE]],
  [{ code: '3301', message: '验证码错误' }, []],
  [{ text: '<html>proxy</html>' }, [NETWORK_FAILURE]],
  [{ dropped: true }, []],
])('takes %j for no success, and stays', async (answer, told) => {
  const { gateway, toasts, replace, linking } = await setUp();
  await linking.choose(child);
  gateway.next(LINK, answer);
  await linking.link();
  expect(toasts.mock.calls.flat()).toEqual(told);
  expect(replace).not.toHaveBeenCalled();
});
