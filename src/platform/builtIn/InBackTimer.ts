/*
 * Counts down on JavaScript intervals, held by event name, and emits what remains on each tick.
 */
import { phone } from '../standIn/phone';

const running = new Map<string, ReturnType<typeof setInterval>>();

function clear(event: string): void {
  clearInterval(running.get(event));
  running.delete(event);
}

/** Plain intervals: they pause while the app is in the background. */
export const InBackTimer = {
  basicEventName: 'InBackTimer',
  maxTimerCount: 10,

  timer(event: string, ms: number, count: number): void {
    let remain = count;
    const tick = () => {
      // A count of 3 emits 2, 1 and 0. The interval is cleared before the 0 goes out, so a
      // listener can start the same event again.
      remain--;
      if (remain === 0) clear(event);
      phone.emit('InBackTimer', event, { remain });
    };
    running.set(event, setInterval(tick, ms));
  },

  clear,
};
