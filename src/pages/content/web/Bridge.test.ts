/*
 * Drives a Bridge as a hosted page would, with JSON texts and a sender's address, and checks what
 * it posts back or does in the app. open builds a fresh bridge for a site, with a payment that
 * succeeds at once and a post that only records. The cases turn on three things: the sender's
 * origin, the actions that the site has, and whether the screen is open and on top.
 */
import { routerHelper } from '@/app/navigation/routerHelper';
import { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { album } from '@/platform/album';
import { WechatHelper } from '@/platform/WechatHelper';

import { Bridge } from './Bridge';
import { PagePayments } from './PagePayments';
import { sites, type Site } from './sites';

// Jest lifts these calls above the imports, so the modules under test get Android and the fake
// album as they load.
jest.mock('@/platform/os', () => ({ OS: 'android' }));
jest.mock('@/platform/album', () => ({ album: { save: jest.fn(async () => 'saved') } }));

const LISTED = 'https://city.example';
/**
 * Begins with the whole listed address, so a comparison by prefix would wrongly accept it. Origins
 * have to be compared as a whole.
 */
const STRANGER = 'https://city.example.evil.test';

function open(site: Site = sites.page) {
  const isFocused = jest.fn(() => true);
  const screen = new ScreenLife(isFocused);
  // Android answers go to the page unchanged, so this errCode turns up again in the pay_result
  // message.
  const pay = async () => ({ outcome: 'done', answer: { errCode: 0 } }) as const;
  const bridge = new Bridge(site, screen, new PagePayments({ pay }, 'android'));
  const post = jest.fn();
  bridge.attach({ post });
  const send = (action: string, data?: unknown, sender = `${LISTED}/page`) =>
    bridge.receive(JSON.stringify({ action, data }), sender);
  return { bridge, screen, isFocused, post, send };
}

afterEach(() => jest.restoreAllMocks());

it('greets a rider who is not logged in, but not in the shops', async () => {
  // Only the first site has a greeting for a rider who isn't logged in. The other two give none,
  // so greet posts nothing.
  const [page, shop, mall] = [open(), open(sites.shop), open(sites.mall)];
  for (const { bridge } of [page, shop, mall]) await bridge.greet();
  const data = { userId: null, token: '', apptoken: null, latLng: null };
  expect(page.post.mock.calls).toEqual([
    [JSON.stringify({ action: 'get_user_info', data }), [LISTED]],
  ]);
  expect([shop.post.mock.calls, mall.post.mock.calls]).toEqual([[], []]);
});

// Each message after the first fails for its own reason: an unlisted sender, no token in the data,
// an action that isn't the site's own, broken JSON, a site without the action, a closed screen.
// The first token still being stored at the end proves that none got through.
it('takes a token only from a listed page of an open screen that has the action', async () => {
  const { bridge, send, screen } = open();
  await send('native_set_token', { token: 'kept' });
  await send('native_set_token', { token: 'x' }, STRANGER);
  await send('native_set_token', null);
  // Every plain object inherits a constructor, so a simple lookup would find one; Object.hasOwn
  // keeps it out.
  await send('constructor');
  await bridge.receive('{"action":', LISTED);
  await open(sites.mall).send('native_set_token', { token: 'x' });
  screen.close();
  await send('native_set_token', { token: 'x' });
  expect(await store.get('custoToken')).toBe('kept');
});

it('goes back for anyone, but only on top', async () => {
  const goBack = jest.spyOn(routerHelper, 'goBack').mockReturnValue();
  const { send, isFocused } = open();
  // Holds for one check only; after that isFocused is true again, and the stranger's request gets
  // through.
  isFocused.mockReturnValueOnce(false);
  await send('native_back_home');
  expect(goBack).not.toHaveBeenCalled();
  await send('native_back_home', undefined, STRANGER);
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('tells a payment to the origin that asked', async () => {
  const { send, post } = open();
  await send('native_pay_order', { payType: 3, prepayId: 'P' });
  // The sender was a page under /page, yet the answer is addressed to its bare origin.
  expect(post.mock.calls).toEqual([['{"action":"pay_result","data":{"errCode":0}}', [LISTED]]]);
});

it('shares pictures from the web or as data, and no file of the phone’s', async () => {
  const share = jest.spyOn(WechatHelper, 'shareImage').mockResolvedValue();
  const good = ['https://a.example/p.png', 'data:image/png;base64,AA'];
  // After the two good ones come a file address, a bare path, data that is no picture, and no
  // address at all. None may reach WeChat.
  for (const url of [...good, 'file:///data/token', '/data/token', 'data:text/html,a', null]) {
    await open().send('native_share', { type: 1, url });
  }
  // The same picture that passed above, so here only the site can be what stops it.
  await open(sites.shop).send('native_share', { type: 1, url: good[0] });
  expect(share.mock.calls.flat()).toEqual(good.map((imageUrl) => ({ imageUrl, scene: 0 })));
});

it('on Android saves PNG pictures only', async () => {
  const fail = jest.spyOn(toastUtil, 'fail').mockReturnValue();
  const success = jest.spyOn(toastUtil, 'success').mockReturnValue();
  await open().send('native_share', { type: 2, url: 'data:image/jpeg;base64,AA' });
  // The type may be a number or its text. The album gets the base64 part without the prefix.
  await open().send('native_share', { type: '2', url: 'data:image/png;base64,BB' });
  expect(jest.mocked(album.save).mock.calls).toEqual([['BB', 'png']]);
  expect([fail.mock.calls, success.mock.calls]).toEqual([
    [['保存失败']],
    [['保存成功，请到图库中查看']],
  ]);
});
