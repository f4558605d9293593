import { getPayChannel, getQrcode } from '@/api/card';
import type { Endpoint } from '@/api/endpoint';
import { sameCode } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';

import { cityOf, homeCity } from '../shared/cities';

/** An answer is kept no longer than its request may take. */
const KEPT_MS = 10_000;

/** Lets a call begin before the screen that needs its answer has opened. */
function withHeadStart<Body, Data>(call: Endpoint<Body, Data>) {
  let early: { question: string; begun: number; answer: ReturnType<typeof call> } | undefined;
  const questionOf = (body: Body) => JSON.stringify(body ?? {});

  function begin(body: Body): void {
    const answer = call(body);
    // A failure is for whoever asks; perhaps nobody does.
    answer.catch(() => {});
    early = { question: questionOf(body), begun: Date.now(), answer };
  }

  /** Uses the answer that was begun, once and to the same question only. */
  function ask(body: Body): ReturnType<typeof call> {
    const begun = early;
    early = undefined;
    const isMeant = begun?.question === questionOf(body) && Date.now() - begun.begun < KEPT_MS;
    return isMeant ? begun.answer : call(body);
  }

  return { begin, ask };
}

const channels = withHeadStart(getPayChannel);
const codes = withHeadStart(getQrcode);

/** Whose codes were asked for last: most likely it pays for the next ride, too. */
let lastCard = '';
eventBus.addListener('userUpdata', () => (lastCard = ''));

export const askForChannels = () => channels.ask();

export function askForCodes(cardNo: string) {
  lastCard = cardNo;
  return codes.ask({ cardNo });
}

/**
 * Sends what the bus code will need while the way to its screen is still being checked. Codes that
 * turn out to be another channel's are never shown.
 */
export async function prepareBusCode(): Promise<void> {
  const rider = await store.get('userInfo');
  if (cityOf(rider?.defaultCity) !== homeCity || !sameCode(rider?.isAuthApp, 1)) return;
  channels.begin();
  if (lastCard) codes.begin({ cardNo: lastCard });
}
