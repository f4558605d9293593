import { answerOf } from '@/api/endpoint';
import type { ScreenLife } from '@/app/ScreenLife';
import type { Draw } from '@/app/useScreenLife';
import { Latest } from '@/utils/latest';

export const CANCELLING = '解约中';

export interface SignView {
  isSigned: boolean;
  /** The channel's own name for its kind, where it has one. */
  type?: string;
}

/** What a sign page does. Its button stays locked until `sign` or `cancel` has ended. */
export interface SignSteps {
  open(): void;
  sign(): Promise<void>;
  cancel(): Promise<void>;
}

export type MakeSignSteps = (screen: ScreenLife, draw: Draw<SignView>) => SignSteps;

/** The state on a sign page: an older reading never overrules what has been learnt since. */
export function signState(screen: ScreenLife, draw: Draw<SignView>) {
  const readings = new Latest();
  return {
    /** A reading that fails or gives nothing leaves the state as it was. */
    async read(asking: Promise<boolean | SignView | undefined>): Promise<void> {
      const counts = readings.begin();
      const state = await screen.answer(answerOf(asking));
      if (state === undefined || !counts()) return;
      draw(typeof state === 'boolean' ? { isSigned: state } : state);
    },

    set(isSigned: boolean): void {
      readings.cancel();
      draw({ isSigned });
    },
  };
}
