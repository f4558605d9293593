import { useEffect, useEffectEvent, useState } from 'react';

import { useEvent } from '@/app/useEvent';
import { useReload } from '@/app/useReload';
import { useCloseable } from '@/utils/useCloseable';

import type { StationRef } from '../records';

import { boardCalls } from './boardCalls';
import { StationBoard, type BoardView } from './StationBoard';

/** The lines of a station, and of those that the rider picks after it. `tell` hears why one has none. */
export function useStationBoard(first: Partial<StationRef>, tell: (text: string) => void) {
  const [view, setView] = useState<BoardView>({ station: first, lines: [], state: 'loading' });
  const board = useCloseable(() => new StationBoard({ ...boardCalls, tell }, setView));

  const showFirst = useEffectEvent(() => board.show(first));
  useEffect(() => void showFirst(), [board]);

  /** For a rider who comes back, from a line or to the app: the buses have driven on. */
  const renew = useReload(() => {
    const { station, lines, state } = view;
    if (lines.length > 0 || state === 'failed') void board.show(station, lines);
  });
  useEvent('upDateTimeOut', renew);

  return { view, show: board.show };
}
