import { useLoad } from './useLoad';

/**
 * For what a screen can do without, as a badge or an unread mark: until it has come, and where it
 * fails, `otherwise` stands in its place. Gives the way to load it again, too.
 */
export function useExtra<T>(
  load: () => Promise<T | undefined>,
  otherwise: T,
  tell?: (failure: unknown) => void,
): [T, () => Promise<T | undefined>] {
  const { now, reload } = useLoad(load, tell);
  return [now.state === 'there' ? now.value : otherwise, reload];
}
