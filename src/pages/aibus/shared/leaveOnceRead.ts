import type { ScreenLife } from '@/app/ScreenLife';

const READING_MS = 1000;

/** Takes a step to another screen after a success. A rider who has gone on meanwhile stays there. */
export async function leaveOnceRead(screen: ScreenLife, step: () => void): Promise<void> {
  await screen.wait(READING_MS);
  screen.leave(step);
}
