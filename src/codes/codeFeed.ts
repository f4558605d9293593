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
}

/** Calls `run` after each period in which somebody is logged in. Returns the timer's end. */
function startTimer(ms: number, run: () => void): () => void {
  let isRunning = true;
  let due = Date.now() + ms;
  const tick = async () => {
    due = Date.now() + ms;
    if ((await isUserLogin()) && isRunning) run();
  };
  const poll = new Poll(() => void tick(), ms);
  // A phone's timers sleep with it: what is overdue when the rider comes back happens at once.
  const awake = eventBus.addListener('upDateTimeOut', () => {
    if (Date.now() < due) return;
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
  let requests = 0;
  /** The requests up to this one are void. */
  let settled = 0;
  let stopTimer = () => {};

  function show(list: Code[], at: number): void {
    codes = list;
    position = at;
    calls.show(codes[position]);
  }

  function load(): void {
    const isClosed = settled === Infinity;
    if (isClosed) return;
    const request = ++requests;
    const isCurrent = () => request > settled;
    void calls.load().then(
      (answer) => {
        if (!isCurrent()) return;
        settled = request;
        loadedAt = Date.now();
        show(answer, 0);
        calls.loaded?.(answer);
      },
      (failure: unknown) => {
        if (isCurrent()) calls.failed?.(failure);
      },
    );
  }

  /** The phone has slept, and the timer with it: readers may refuse what was not used up in time. */
  const areOutdated = () => Date.now() - loadedAt > codes.length * period;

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

  /** Starts the feed's one timer, anew where it runs. */
  function every(ms: number, run: () => void = step): void {
    period = ms;
    stopTimer();
    stopTimer = startTimer(ms, run);
  }

  function close(): void {
    settled = Infinity;
    stopTimer();
  }

  return { load, step, forget, every, close };
}
