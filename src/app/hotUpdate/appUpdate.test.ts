import { ed25519 } from '@noble/curves/ed25519.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';

import { toastUtil } from '@/components/overlay/toast';
import { notifications } from '@/platform/notifications';
import { phone } from '@/platform/standIn/phone';

import { hotUpdatePrivateKey } from '../../../gateway/developmentKeys.json';

import { appUpdate } from './appUpdate';

const MODULE = 'HotUpdateModule';
const SIZE = 1000;

/**
 * Signs the SHA-256 digest of a package of `size` zero bytes. One byte more gives another digest,
 * so a signature for 1001 bytes does not fit the package of 1000.
 */
const signatureOf = (size: number, key = hexToBytes(hotUpdatePrivateKey)) =>
  bytesToHex(ed25519.sign(sha256(new Uint8Array(size)), key));

const update = { update: true, size: SIZE, delay: 400, signature: signatureOf(SIZE) };

let toasts: string[];
const restarted = () => phone.calls.filter((call) => call.operation === 'switchTo');

beforeEach(() => {
  jest.useFakeTimers();
  toasts = [];
  phone.calls = [];
  phone.answer(MODULE, 'switchTo', undefined);
  // All three kinds go into one list, so their order among each other can be checked as well.
  for (const kind of ['message', 'success', 'fail'] as const) {
    jest.spyOn(toastUtil, kind).mockImplementation((text) => void toasts.push(text));
  }
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function check(answer: unknown, asked?: boolean) {
  phone.answer(MODULE, 'check', answer);
  const result = appUpdate.checkUpdate(asked);
  // Ten seconds outlast the 5000 ms limit of the check as well as the pauses and the download that
  // come after it.
  await jest.advanceTimersByTimeAsync(10_000);
  return result;
}

it('tells that nothing is new only to a rider who asked', async () => {
  expect(await check({})).toEqual({ hasUpdate: false });
  expect(toasts).toEqual([]);
  await check({}, true);
  expect(toasts).toEqual(['没有新版本！']);
});

it('goes on without a service that fails or takes too long', async () => {
  // Answers at 6000 ms, after the limit of 5000. The rider asked, yet must not hear that nothing
  // is new, because nobody knows.
  const late = () => new Promise((resolve) => setTimeout(() => resolve(update), 6000));
  expect(await check(late, true)).toEqual({ hasUpdate: false });
  expect(await check(new Error('offline'), true)).toEqual({ hasUpdate: false });
  expect(toasts).toEqual([]);
});

it('downloads a signed update, tells how far it is, and restarts without the old service', async () => {
  // Should the restart come first, this expectation throws inside the update, whose `catch` adds a
  // failure toast, and the list of toasts below no longer matches.
  const stopService = jest
    .spyOn(notifications, 'stopService')
    .mockImplementation(async () => expect(restarted()).toEqual([]));
  expect(await check(update)).toEqual({ hasUpdate: true, info: update });
  expect(toasts).toEqual([
    '发现有新版本更新!',
    '正在更新:20%',
    '正在更新:50%',
    '正在更新:70%',
    '正在更新:100%',
    '下载完毕，准备重启更新！',
  ]);
  expect(stopService).toHaveBeenCalledTimes(1);
});

it.each([
  ['without a signature', undefined],
  ['with something else than a signature', 'zz'],
  ['signed for another package', signatureOf(SIZE + 1)],
  ['signed by somebody else', signatureOf(SIZE, new Uint8Array(32).fill(7))],
])('never runs a package %s', async (_, signature) => {
  // A refused package still clears the `updating` flag in `finally`; otherwise the next case would
  // return before its download.
  await check({ ...update, signature });
  expect(toasts.at(-1)).toBe('更新失败:安装包签名不正确');
  expect(restarted()).toEqual([]);
});
