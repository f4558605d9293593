import type { Subscription } from '@/utils/subscription';

import { onNativeEvent } from './nativeEvents';
import { nativeModule } from './nativeModule';

interface Tick {
  /** Ticks still to come. */
  remain: number;
}

type OnTick = (tick: Tick) => void;

interface InBackTimer {
  basicEventName: string;
  maxTimerCount: number;
  /** Emits an event of that name on every tick. */
  timer(event: string, ms: number, count: number): void;
  clear(event: string): void;
}

const native = nativeModule<InBackTimer>('InBackTimer');

/** By event name, which is the timer's id. */
const running = new Map<string, Subscription>();

function forget(event: string): void {
  running.get(event)?.remove();
  running.delete(event);
}

function getEventName(): string {
  if (running.size >= native.maxTimerCount) {
    throw new Error('InBackTimer时钟数量已经超过最大数量！');
  }
  let number = 0;
  while (running.has(native.basicEventName + number)) number++;
  return native.basicEventName + number;
}

/** Timers of an iPhone that go on while the app is in the background. */
export const BgTimer = {
  /** Never ends by itself. */
  setInterval: (onTick: OnTick, ms: number): string =>
    BgTimer.timer(ms, Number.MAX_SAFE_INTEGER, onTick),

  setTimeout: (onTick: OnTick, ms: number): string => BgTimer.timer(ms, 1, onTick),

  /** Also ticks at once. */
  countdown(ms: number, count: number, onTick: OnTick, onEnd: () => void): string {
    onTick({ remain: count });
    return BgTimer.timer(ms, count, onTick, onEnd);
  },

  timer(ms: number, count: number, onTick: OnTick, onEnd?: () => void): string {
    const event = getEventName();
    const subscription = onNativeEvent<Tick>('InBackTimer', event, (tick) => {
      onTick(tick);
      if (tick.remain > 0) return;
      onEnd?.();
      forget(event);
    });
    running.set(event, subscription);
    native.timer(event, ms, count);
    return event;
  },

  clear(event: string): void {
    native.clear(event);
    forget(event);
  },
};
