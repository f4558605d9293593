import type { Endpoint } from '@/api/endpoint';
import { store } from '@/app/store';

/** An answer is kept no longer than its request may take. */
const KEPT_MS = 10_000;

/** From another rider the same words are another question. */
const questionOf = async (body: unknown) => JSON.stringify([await store.get('userId'), body]);

/** Lets a call begin before the screen that needs its answer has opened. */
export function headStart<Body, Data>(call: Endpoint<Body, Data>) {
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
