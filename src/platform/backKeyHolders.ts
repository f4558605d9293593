import type { Subscription } from '@/utils/subscription';

const holders: { take: () => void }[] = [];

/** For what lies over the screens: it gets the back key first, even if a screen asked for it later. */
export function holdBackKey(take: () => void): Subscription {
  const holder = { take };
  holders.push(holder);
  return { remove: () => void holders.splice(holders.indexOf(holder), 1) };
}

/** Gives the key to its newest holder, and to `listener` only while there is none. */
export const unlessHeld = (listener: () => boolean) => (): boolean => {
  const holder = holders.at(-1);
  if (!holder) return listener();
  holder.take();
  return true;
};
