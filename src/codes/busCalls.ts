import { getPayChannel, getQrcode } from '@/api/card';
import type { Endpoint } from '@/api/endpoint';
import { sameCode } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';
import type { Subscription } from '@/utils/subscription';

import { cityOf, homeCity } from './cities';

/** An answer is kept no longer than its request may take. */
const KEPT_MS = 10_000;

/** From another rider the same words are another question. */
const questionOf = async (body: unknown) => JSON.stringify([await store.get('userId'), body]);

/** Lets a call begin before the screen that needs its answer has opened. */
function headStart<Body, Data>(call: Endpoint<Body, Data>) {
  type Answer = ReturnType<typeof call>;
  let early: { question: Promise<string>; begun: number; answer: Answer } | undefined;

  function begin(body: Body): void {
    const answer = call(body);
    // A failure is for whoever asks; perhaps nobody does.
    answer.catch(() => {});
    early = { question: questionOf(body), begun: Date.now(), answer };
  }

  /** Uses the answer that was begun, once and to the same question only. */
  async function ask(body: Body): Answer {
    const begun = early;
    early = undefined;
    if (!begun || Date.now() - begun.begun > KEPT_MS) return call(body);
    const isMeant = (await begun.question) === (await questionOf(body));
    return isMeant ? begun.answer : call(body);
  }

  const forget = () => (early = undefined);

  return { begin, ask, forget };
}

const channels = headStart(getPayChannel);
const codes = headStart(getQrcode);
let changes: Subscription | undefined;

/** What was asked before the rider's channels changed must not count after it. */
export function forgetPrepared(): void {
  channels.forget();
  codes.forget();
}

export const askForChannels = () => channels.ask();

export function askForCodes(cardNo: string) {
  if (cardNo) void store.save('rideCardNo', cardNo);
  return codes.ask({ cardNo });
}

/**
 * Sends what the bus code will need while the way to its screen is still being checked. The card that
 * paid for the last ride most likely pays for the next; another channel's codes are never shown.
 */
export async function prepareBusCode(): Promise<void> {
  const [rider, cardNo] = await Promise.all([store.get('userInfo'), store.get('rideCardNo')]);
  if (cityOf(rider?.defaultCity) !== homeCity || !sameCode(rider?.isAuthApp, 1)) return;
  changes ??= eventBus.addListener('changePayChannel', forgetPrepared);
  channels.begin();
  if (cardNo) codes.begin({ cardNo });
}
