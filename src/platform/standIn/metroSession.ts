import { pause } from '@/utils/pause';

import { phone } from './phone';

const CHECK_MS = 100;
const PATIENCE_MS = 3000;

let token = '';
let askByCallback: (() => void) | undefined;

/** How the metro SDK gets to know its rider, the same in both of its modules. */
export const metroSession = {
  /** The callback is for the SDK's questions; it gets no answer. */
  listen(ask: () => void) {
    askByCallback = ask;
    return new Promise(() => {});
  },

  start(_userId: string, newToken: string) {
    token = newToken;
    return { code: '9000' };
  },

  token: () => token,

  end(): void {
    token = '';
  },
};

/** The SDK asks by an event and by the callback, both, and waits a while for its rider. */
async function awaitRider(): Promise<void> {
  if (token) return;
  phone.emit('app', 'onResultUser');
  phone.emit('CGMetroManager', 'EventReminder');
  askByCallback?.();
  for (let waited = 0; !token; waited += CHECK_MS) {
    if (waited >= PATIENCE_MS) throw new Error('未获取到地铁用户信息');
    await pause(CHECK_MS);
  }
}

/** An operation that needs to know the rider. */
export const forRider =
  <Args extends unknown[], Answer>(operation: (...args: Args) => Answer) =>
  async (...args: Args): Promise<Awaited<Answer>> => {
    await awaitRider();
    return await operation(...args);
  };
