import { useEffect, useEffectEvent, useState } from 'react';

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

  return { view, show: board.show };
}
