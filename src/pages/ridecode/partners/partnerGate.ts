import { Latest } from '@/utils/latest';

/** Whether the rider gets to see codes. "loading": not known yet. */
export type GateState = 'loading' | 'open' | 'unsigned' | 'failed';

export interface GateCalls {
  /** Asks the partner; nothing: it has told why not. `counts`: somebody waits for the answer. */
  check: (isCurrent: () => boolean) => Promise<'open' | 'unsigned' | undefined>;
  /** Tells why a check failed. Without it that has been told already. */
  tell?: (failure: unknown) => void;
  /** Whether a rider who comes back may have signed meanwhile. */
  mayHaveSigned?: () => Promise<boolean>;
}

/** Lets riders who have signed for a partner city's rides on to its codes. */
export function partnerGate(calls: GateCalls, draw: (change: { state: GateState }) => void) {
  const { check, tell, mayHaveSigned = () => Promise.resolve(true) } = calls;
  const checks = new Latest();
  let state: GateState = 'loading';

  function show(next: GateState): void {
    state = next;
    draw({ state });
  }

  async function run(): Promise<void> {
    const isCurrent = checks.begin();
    try {
      const answer = await check(isCurrent);
      if (answer && isCurrent()) show(answer);
    } catch (failure) {
      if (isCurrent()) tell?.(failure);
    }
    if (state === 'loading' && isCurrent()) show('failed');
  }

  const open = () => void run();

  function retry(): void {
    show('loading');
    open();
  }

  /** The rider is back from another screen. */
  async function comeBack(): Promise<void> {
    if ((await mayHaveSigned()) && checks.isOpen()) open();
  }

  return { open, close: () => checks.close(), retry, comeBack };
}
