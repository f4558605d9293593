import { eventBus } from '@/app/eventBus';
import { isUserLogin } from '@/app/session';
import { Poll } from '@/utils/poll';

/**
 * Calls `run` after each period in which somebody is logged in. Returns the timer's end. A phone's
 * timers sleep with it: what is overdue when the rider comes back happens at once.
 */
export function startTimer(ms: number, run: () => void): () => void {
  let isRunning = true;
  let due = Date.now() + ms;
  const tick = async () => {
    due = Date.now() + ms;
    if ((await isUserLogin()) && isRunning) run();
  };
  const poll = new Poll(() => void tick(), ms);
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
