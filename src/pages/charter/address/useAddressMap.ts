/*
 * Carries commands to the map page and gives it its start. Until `onLoad` runs, `send` keeps
 * commands in `waiting`; from then on it posts them straight to the page. On mount the effect asks
 * for the rider's position and sends it a second after it is known.
 */
import { useCallback, useEffect, useRef } from 'react';

import type { MapHandle } from '@/maps/AmapWebView';
import { riderPosition } from '@/transit/position/riderPosition';

import type { AddressMapCommand } from './DZMap';

const START_DELAY_MS = 1000;

/** Starts the map's picker, and takes it to where the rider is. */
export function useAddressMap() {
  const page = useRef<MapHandle<AddressMapCommand>>(null);
  /** Until the page has loaded: the last command of each kind. */
  const waiting = useRef<Map<string, AddressMapCommand> | null>(new Map());

  const send = useCallback((command: AddressMapCommand) => {
    if (waiting.current) waiting.current.set(command.action, command);
    else page.current?.postMessage(command);
  }, []);

  const onLoad = () => {
    const due = waiting.current;
    // This has to come before the sends below, which would otherwise put their commands back into
    // the queue.
    waiting.current = null;
    send({ action: 'PositionPicker', data: {} });
    due?.forEach((command) => send(command));
  };

  useEffect(() => {
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    void riderPosition().then((position) => {
      // The screen may close while the position is awaited, when there is no timer yet for the
      // cleanup to clear.
      if (!position || !isOpen) return;
      const data = { lng: position.lng, lat: position.lat };
      timer = setTimeout(
        () => send({ action: 'init_current_position_marker', data }),
        START_DELAY_MS,
      );
    });
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [send]);

  return { page, onLoad, send };
}
