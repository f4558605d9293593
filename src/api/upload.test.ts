/*
 * These tests drive `multipartUpload` through a fake `XMLHttpRequest` whose static `body` decides
 * how the next request ends. `body` has to be set before the upload is called, because the
 * constructor copies it into `responseText` and `send` reads it again. The constructor also leaves
 * each request in `newest`, where a test can look at its headers or fire its events.
 * `withProgress` is mocked to pass the work straight through, so no box is drawn and only its text
 * is checked.
 */
import { store } from '@/app/store';
import { withProgress } from '@/components/overlay/progress';

import { multipartUpload } from './upload';

jest.mock('@/components/overlay/progress', () => ({
  withProgress: jest.fn((_text: string, work: Promise<unknown>) => work),
}));

const ADDRESS = 'https://city.example/gateway/universal/user/v1/uploadImage';
const photo = { files: { file: { uri: 'file:///tmp/a.jpg', name: 'a.jpg' } } };

/** A request that is answered with `body`. Null: it fails. Undefined: it hangs. */
class FakeRequest {
  static body?: string | null;
  static newest: FakeRequest;
  headers: Record<string, string> = {};
  responseText = FakeRequest.body ?? '';
  onload?: () => void;
  onerror?: () => void;
  onabort?: () => void;
  onloadend?: () => void;
  upload: { onprogress?: () => void } = {};
  abort = () => this.onabort?.();
  open = jest.fn();
  setRequestHeader = (name: string, value: string) => void (this.headers[name] = value);
  send = () => {
    // Neither handler runs here, so only `abort` can still settle the upload.
    if (FakeRequest.body === undefined) return;
    (FakeRequest.body === null ? this.onerror : this.onload)?.();
    this.onloadend?.();
  };

  constructor() {
    FakeRequest.newest = this;
  }
}

beforeEach(async () => {
  globalThis.XMLHttpRequest = FakeRequest as unknown as typeof XMLHttpRequest;
  await store.save('token', 't-1');
});

it('hands every answer over and leaves the session alone', async () => {
  FakeRequest.body = '{"code":"1003","message":"登录已失效"}';
  const answer = await multipartUpload(ADDRESS, photo, '图片上传中...');
  expect(answer).toEqual({ code: '1003', message: '登录已失效' });
  expect(await store.get('token')).toBe('t-1');
  expect(withProgress).toHaveBeenCalledWith('图片上传中...', expect.anything());

  const { open, headers } = FakeRequest.newest;
  expect(open).toHaveBeenCalledWith('POST', ADDRESS);
  // The boundary of the parts is the platform's, so the content type has to be too.
  expect(headers).toEqual({ authToken: 't-1', systemId: '100002' });
});

// Null takes the `onerror` path. The other three arrive through `onload` and must be turned down
// as answers: 'null' is valid JSON, yet no envelope.
it.each([null, '', 'null', '<html>Bad gateway</html>'])('fails for the rider: %j', async (body) => {
  FakeRequest.body = body;
  const upload = multipartUpload(ADDRESS, photo, '请稍后...');
  await expect(upload).rejects.toMatchObject({ code: '', message: '网络开小差了，请稍后再试' });
});

it('gives up after a minute without progress, however long it has taken', async () => {
  jest.useFakeTimers();
  FakeRequest.body = undefined;
  const failed = jest.fn();
  multipartUpload(ADDRESS, photo, '请稍后...').catch(failed);
  await jest.advanceTimersByTimeAsync(50_000);
  // Progress at 50 s starts the minute anew. At 109 s only 59 s have passed since then, and the
  // upload is still alive; one more second aborts it.
  FakeRequest.newest.upload.onprogress?.();
  await jest.advanceTimersByTimeAsync(59_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(failed.mock.calls).toMatchObject([[{ message: '网络开小差了，请稍后再试' }]]);
  jest.useRealTimers();
});
