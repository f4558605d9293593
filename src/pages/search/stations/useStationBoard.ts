import { useEffect, useEffectEvent, useState } from 'react';

import { useEvent } from '@/app/useEvent';
import { useReload } from '@/app/useReload';
import { Poll } from '@/utils/poll';
import { useCloseable } from '@/utils/useCloseable';

import type { StationRef } from '../records';

import { boardCalls } from './boardCalls';
import { StationBoard, type BoardView } from './StationBoard';

const REFRESH_MS = 30_000;

/** The lines of a station, and of those that the rider picks after it. `tell` hears why one has none. */
export function useStationBoard(first: Partial<StationRef>, tell: (text: string) => void) {
  const [view, setView] = useState<BoardView>({ station: first, lines: [], state: 'loading' });
  const board = useCloseable(() => new StationBoard({ ...boardCalls, tell }, setView));

  const showFirst = useEffectEvent(() => board.show(first));
  useEffect(() => void showFirst(), [board]);

  /** For a rider who waits, or comes back from a line or to the app. */
  const renew = useReload(board.renew);
  useEvent('upDateTimeOut', renew);
  const renewAgain = useEffectEvent(renew);
  useEffect(() => {
    const poll = new Poll(() => renewAgain(), REFRESH_MS);
    poll.start();
    return () => poll.stop();
  }, []);

  return { view, show: board.show };
}
