import { useCloseable } from './useCloseable';

function openSignal() {
  const controller = new AbortController();
  return { signal: controller.signal, close: () => controller.abort() };
}

/** A signal that aborts when the component goes. */
export const useClosing = (): AbortSignal => useCloseable(openSignal).signal;
