import { answerOf } from '@/api/answers';
import type { ScreenLife } from '@/app/ScreenLife';
import type { Draw } from '@/app/useScreenLife';
import { Latest } from '@/utils/latest';

export const CANCELLING = '解约中';

export interface SignView {
  /** Nothing while nobody knows: a rider who is told "unsigned" signs twice. */
  isSigned?: boolean;
  /** The last reading has brought nothing. */
  hasFailed?: boolean;
  /** The channel's own name for its kind, where it has one. */
  type?: string;
}

/** What a sign page does. Its button stays locked until `sign` or `cancel` has ended. */
export interface SignSteps {
  /** Reads the state, when the page opens and when the rider asks for it again. */
  open(): void;
  sign(): Promise<void>;
  cancel(): Promise<void>;
}

export type MakeSignSteps = (screen: ScreenLife, draw: Draw<SignView>) => SignSteps;

/** The state on a sign page: an older reading never overrules what has been learnt since. */
export function signState(
  screen: ScreenLife,
  draw: Draw<SignView>,
  ask: () => Promise<boolean | SignView | undefined>,
) {
  const readings = new Latest();

  /** One that fails leaves what is known as it was. */
  async function read(): Promise<boolean | undefined> {
    const isCurrent = readings.begin();
    draw({ hasFailed: false });
    const answer = await screen.whileOpen(answerOf(ask()));
    const state = typeof answer === 'boolean' ? { isSigned: answer } : answer;
    if (isCurrent()) draw(state ?? { hasFailed: true });
    return state?.isSigned;
  }

  return {
    read,

    /** After a signing what was known before counts no more. */
    readAnew(): Promise<boolean | undefined> {
      draw({ isSigned: undefined });
      return read();
    },

    set(isSigned: boolean): void {
      readings.cancel();
      draw({ isSigned });
    },
  };
}
