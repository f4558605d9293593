import { BgTimer } from './BgTimer';
import { OS } from './os';

export type IntervalId = string | number;

/** Repeats `work`, in the background too; on Android only while a foreground service runs. */
export const backgroundInterval = {
  start: (work: () => void, ms: number): IntervalId =>
    OS === 'ios' ? BgTimer.setInterval(work, ms) : Number(setInterval(work, ms)),

  stop: (id: IntervalId): void =>
    OS === 'ios' ? BgTimer.clear(String(id)) : clearInterval(Number(id)),
};
