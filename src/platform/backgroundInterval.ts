import { BgTimer } from './BgTimer';
import { OS } from './os';

export type IntervalId = string | number;

/** Repeats a work while the app is in the background too; on Android as long as a service runs. */
export const backgroundInterval = {
  start: (work: () => void, ms: number): IntervalId =>
    OS === 'ios' ? BgTimer.setInterval(work, ms) : Number(setInterval(work, ms)),

  stop: (id: IntervalId): void =>
    OS === 'ios' ? BgTimer.clear(String(id)) : clearInterval(Number(id)),
};
