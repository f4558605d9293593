import { withTimeout } from '@/utils/withTimeout';

/** How long a slow server may keep the rider from the app, for each thing that is asked of it. */
const PATIENCE_MS = 2500;

/** What start-up asks of a server: nothing if the answer fails or is late. */
export const inTime = <T>(answer: Promise<T>): Promise<T | undefined> =>
  withTimeout(answer, PATIENCE_MS, '请求超时').catch(() => undefined);
