/*
 * The tests tap adverts of each `detailType` and check which way out is taken: a screen of the
 * app, an outside address, a mini program, or none. The dialog, the address opener and WeChat are
 * mocks, and the router is spied on, so nothing really opens. `onLeave` stands for the popup that
 * holds the advert; it must run before a screen opens and stay untouched otherwise. `beforeEach`
 * clears the calls and saves a session token for the addresses.
 */
import type { AdvertMaterial } from '@/api/adverts';
import { showDialog, type Dialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { openAddress } from '@/platform/openAddress';
import { WechatHelper } from '@/platform/WechatHelper';

import { routerHelper } from '../navigation/routerHelper';
import { store } from '../store';

import { advertAction } from './advertAction';

jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));
jest.mock('@/platform/openAddress', () => ({ openAddress: jest.fn() }));
jest.mock('@/platform/WechatHelper', () => ({ WechatHelper: { toWXMiniProgram: jest.fn() } }));

const navigate = jest.spyOn(routerHelper, 'navigate').mockImplementation();
// Only this name counts as a screen, so 'NoSuchPage' below is turned down.
jest.spyOn(routerHelper, 'knows').mockImplementation((name) => name === 'ScanCodeAD');
const onLeave = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(openAddress).mockResolvedValue(true);
  // In a replacement string `$&` means the matched text, so this token would come out as
  // '{gj_token}1' if it were passed to `replace` as plain text.
  await store.save('token', '$&1');
});

const tap = (material: AdvertMaterial | undefined) => advertAction({ id: 1, material }, onLeave);

it.each<[AdvertMaterial, unknown]>([
  [
    { detailType: 2, advertName: '提示', fullText: '<p>' },
    {
      name: 'ArticleDetailPage',
      params: { pageTitle: '提示', article: { title: '', time: '', content: '<p>' } },
    },
  ],
  [{ detailType: '3', custom: '{"name":"ScanCodeAD"}' }, { name: 'ScanCodeAD' }],
  [
    { detailType: 9, custom: '', contentUrl: 'https://city.example/a' },
    { name: 'WebViewPage', params: { uri: 'https://city.example/a', title: '', isHeader: true } },
  ],
])('%j opens a screen, after the popup has gone', async (material, screen) => {
  // The check runs inside `navigate`, since afterwards the order of the two calls could no longer
  // be told.
  navigate.mockImplementationOnce(() => expect(onLeave).toHaveBeenCalledTimes(1));
  await tap(material);
  expect(navigate).toHaveBeenCalledWith(screen);
});

// In turn: no material, an unknown screen, broken JSON, JSON without a record, a refused address,
// a mini program without a readable id, and a type that has no action.
it.each<AdvertMaterial | undefined>([
  undefined,
  { detailType: 3, custom: '{"name":"NoSuchPage"}' },
  { detailType: 3, custom: '{"name":' },
  { detailType: 3, custom: 'null' },
  { detailType: 9, custom: 'javascript:alert(1)' },
  { detailType: 10, custom: 'gh_1' },
  { detailType: 4, custom: 'https://city.example' },
])('%j does nothing', async (material) => {
  await tap(material);
  for (const effect of [onLeave, navigate, openAddress, WechatHelper.toWXMiniProgram, showDialog]) {
    expect(effect).not.toHaveBeenCalled();
  }
});

it('opens a page outside with the session in its address', async () => {
  const custom = 'https://city.example/?t={gj_token}&u={gj_token}';
  await tap({ detailType: 1, custom, contentUrl: 'https://other.example' });
  // `custom` wins over `contentUrl`, and only the first placeholder is filled.
  expect(openAddress).toHaveBeenLastCalledWith('https://city.example/?t=$&1&u={gj_token}');

  await store.delete('token');
  await tap({ detailType: 1, contentUrl: 'https://city.example/?t={gj_token}' });
  // Without a session the address carries the word 'null'.
  expect(openAddress).toHaveBeenLastCalledWith('https://city.example/?t=null');
  expect(onLeave).not.toHaveBeenCalled();
});

it('tells the rider when the phone opens no such address', async () => {
  const fail = jest.spyOn(toastUtil, 'fail').mockImplementation();
  jest.mocked(openAddress).mockResolvedValue(false);
  await tap({ detailType: 1, custom: 'otherapp://page' });
  expect(fail).toHaveBeenCalledWith('无法打开链接');
});

it('leaves the app only with the consent that the advert asks for', async () => {
  const detail = '{"title":"提示","note":"即将离开"}';
  await tap({ detailType: 10, custom: '{"id":"gh_1","view":"pages/a"}', detail });
  const { title, content, buttons } = jest.mocked(showDialog).mock.lastCall?.[0] as Dialog;
  expect([title, content, ...buttons.map((button) => button.text)]).toEqual([
    '提示',
    '即将离开',
    '不同意',
    '同意',
  ]);
  // The refusing button has no `onPress`, so pressing it does nothing more.
  await buttons[0]?.onPress?.();
  expect(WechatHelper.toWXMiniProgram).not.toHaveBeenCalled();
  await buttons[1]?.onPress?.();
  expect(WechatHelper.toWXMiniProgram).toHaveBeenCalledWith('gh_1', 'pages/a');
});
