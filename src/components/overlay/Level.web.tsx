/*
 * Draws a level in a browser as a div that is inert while covered. With a label it is a dialog
 * that takes the focus on opening, without one the main region. Once uncovered, it gives the focus
 * back to the element that had it.
 */
import { useEffect, useLayoutEffect, useRef, type CSSProperties } from 'react';

import type { LevelProps } from './Level';

/** While covered, neither keyboard nor screen reader gets to what lies in here. */
export function Level({ covered, isAside, label, children }: LevelProps) {
  const box = useRef<HTMLDivElement>(null);
  const opens = label !== undefined;

  useEffect(() => {
    if (opens && !isAside && !box.current?.contains(document.activeElement)) box.current?.focus();
  }, [opens, isAside]);

  // Layout effects run before the passive ones, so this notes the focused element before a dialog
  // opening in the same commit takes the focus.
  useLayoutEffect(() => {
    if (!covered) return;
    const focused = document.activeElement;
    return () => {
      if (focused instanceof HTMLElement) focused.focus();
    };
  }, [covered]);

  return (
    <div
      ref={box}
      inert={covered}
      role={opens ? 'dialog' : 'main'}
      aria-label={label}
      tabIndex={opens ? -1 : undefined}
      style={fill}
    >
      {children}
    </div>
  );
}

const fill: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
};
