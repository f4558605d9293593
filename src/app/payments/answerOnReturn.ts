import type { PayAppResult } from '@/platform/payApps';

import type { ScreenLife } from '../ScreenLife';

/** An answer comes along with the rider. */
const ANSWER_DUE_MS = 1000;

/** What the pay app says; nothing where the rider has come back without its answer, which may follow. */
export const answerOnReturn = (
  screen: ScreenLife,
  answer: Promise<PayAppResult>,
): Promise<PayAppResult | void> =>
  Promise.race([answer, screen.returned().then(() => screen.wait(ANSWER_DUE_MS))]);
