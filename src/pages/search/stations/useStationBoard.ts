import { useEffect, useEffectEvent, useState } from 'react';

import type { StationRef } from '../records';

import { boardCalls } from './boardCalls';
import { StationBoard, type BoardView } from './StationBoard';

interface Listeners {
  /** Why a station has no lines. */
  tell: (text: string) => void;
  /** The lines of a station have come. */
  onLines?: (station: Partial<StationRef>) => void;
}

/** The lines of a station, and of those that the rider picks after it. */
export function useStationBoard(first: Partial<StationRef>, { tell, onLines }: Listeners) {
  const [view, setView] = useState<BoardView>({ station: first, lines: [], isLoading: true });
  const [board] = useState(() => new StationBoard({ ...boardCalls, tell }, setView));

  const show = async (station: Partial<StationRef>) => {
    if (await board.get_lines_by_station(station)) onLines?.(station);
  };
  const showFirst = useEffectEvent(() => show(first));
  useEffect(() => {
    void showFirst();
    return board.close;
  }, [board]);

  return { view, show };
}
