import { eventBus } from '@/app/eventBus';
import { isUserLogin } from '@/app/session';
import { Poll } from '@/utils/poll';

interface CodeCalls<Code> {
  /** The screen's own request. One code is a list of one. */
  load: () => Promise<Code[]>;
  /** What to show from now on: the next code, or none. */
  show: (code: Code | undefined) => void;
  /** New codes have come; the first is on view. */
  loaded?: (codes: Code[]) => void;
  /** The code on view stays. */
  failed?: (failure: unknown) => void;
  /** What it brings is no code: it stays on view however old it gets. */
  lasts?: boolean;
}

interface Beats {
  run(): void;
  /** Runs first where the rider has been away. Says whether that makes the next `run` due. */
  comeBack(): boolean;
  /** In place of `run` while nobody is logged in. */
  runForGuest(): void;
}

/** So long a phone may keep a code that only the rider renews: readers refuse old ones. */
export const CODE_KEPT_MS = 120_000;

/** Calls `run` after each period. Returns the timer's end. */
function startTimer(ms: number, { run, comeBack, runForGuest }: Beats): () => void {
  let isRunning = true;
  let due = Date.now() + ms;
  const tick = async () => {
    due = Date.now() + ms;
    const isLoggedIn = await isUserLogin();
    if (isRunning) (isLoggedIn ? run : runForGuest)();
  };
  const poll = new Poll(() => void tick(), ms);
  // A phone's timers sleep with it.
  const awake = eventBus.addListener('upDateTimeOut', () => {
    if (!comeBack() && Date.now() < due) return;
    poll.start();
    void tick();
  });
  poll.start();
  return () => {
    isRunning = false;
    poll.stop();
    awake.remove();
  };
}

/**
 * Brings a screen its codes, which come in lists and are used up one by one. Requests may overlap or
 * never end: an answer or a failure counts unless a later request was answered before it, the
 * question has changed, or the screen has closed.
 */
export function codeFeed<Code>(calls: CodeCalls<Code>) {
  let codes: Code[] = [];
  let position = 0;
  let loadedAt = 0;
  let period = Infinity;
  let hasFailed = false;
  let requests = 0;
  /** The requests up to this one are void. */
  let settled = 0;
  let stopTimer = () => {};

  function show(list: Code[], at: number): void {
    codes = list;
    position = at;
    calls.show(codes[position]);
  }

  function fail(failure: unknown): void {
    hasFailed = true;
    calls.failed?.(failure);
  }

  function load(): void {
    const isClosed = settled === Infinity;
    if (isClosed) return;
    const request = ++requests;
    const counts = () => request > settled;
    void calls.load().then(
      (answer) => {
        if (!counts()) return;
        settled = request;
        loadedAt = Date.now();
        hasFailed = false;
        show(answer, 0);
        calls.loaded?.(answer);
      },
      (failure: unknown) => {
        if (counts()) fail(failure);
      },
    );
  }

  const hasCode = () => codes[position] !== undefined;
  const age = () => Date.now() - loadedAt;

  /** The phone has slept, and the timer with it: readers may refuse what was not used up in time. */
  const areOutdated = () => age() > codes.length * period;

  /** The next of the codes at hand, or new ones when they are used up. */
  function step(): void {
    if (position + 1 < codes.length && !areOutdated()) show(codes, position + 1);
    else load();
  }

  /** Another channel, account or tab: the codes at hand and those under way are void. */
  function forget(): void {
    settled = requests;
    show([], 0);
  }

  /**
   * For codes without a timer, when the rider comes back: asks for one that is missing or old. Nobody
   * holds out what the phone has kept through its sleep, so that goes before the next comes.
   */
  function renew(): void {
    if (hasCode()) {
      if (age() <= CODE_KEPT_MS) return;
      forget();
    }
    load();
  }

  /** What is overdue or missing when the rider comes back is asked for at once. */
  function comeBack(): boolean {
    if (!calls.lasts && hasCode() && age() > (codes.length + 1) * period) forget();
    return !hasCode() || hasFailed;
  }

  /** The last code runs out, and a guest gets no other. */
  function runForGuest(): void {
    if (calls.lasts || !hasCode()) return;
    forget();
    fail(new Error('Nobody is logged in'));
  }

  /** Starts the feed's one timer, anew where it runs. */
  function every(ms: number, run: () => void = step): void {
    period = ms;
    stopTimer();
    stopTimer = startTimer(ms, { run, comeBack, runForGuest });
  }

  function close(): void {
    settled = Infinity;
    stopTimer();
  }

  return { load, step, forget, renew, every, close };
}
