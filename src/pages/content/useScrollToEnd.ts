import { useCallback, useEffect, useRef, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** A new bubble, or the keyboard, has found its place by then. */
const LAYOUT_MS = 200;

/** The ref for a conversation's scrolling area, and the way to bring its end into view. */
export function useScrollToEnd(): [RefObject<ScrollView | null>, () => void] {
  const area = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const scroll = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => area.current?.scrollToEnd({ animated: true }), LAYOUT_MS);
  }, []);
  return [area, scroll];
}
