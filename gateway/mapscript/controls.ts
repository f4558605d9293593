/*
 * Adds zoom buttons and a place picker to a StandInMap. Both put their elements into the map's
 * container and not on its pane, so they stay still while the map moves beneath them. The buttons
 * steer the map through its public methods, and the picker listens for the end of a move and
 * reports the centre.
 */
import type { PickedPosition, PositionPicker } from '../../src/maps/page/AMapApi';
import { byDistance } from '../city/directions';
import { landmarks } from '../city/landmarks';
import { stops } from '../city/plan';

import { toCityPlace } from './places';
import type { Control, StandInMap } from './StandInMap';

const BUTTON =
  'display: block; width: 36px; height: 36px; border: 0; border-bottom: 1px solid #eee; background: #fff; font-size: 20px';

/** Two buttons that zoom. */
export class ToolBar implements Control {
  attach(map: StandInMap): void {
    const bar = document.createElement('div');
    bar.style.cssText = 'position: absolute; right: 12px; bottom: 12px; z-index: 200';
    const add = (sign: string, name: string, change: number) => {
      const button = document.createElement('button');
      button.style.cssText = BUTTON;
      button.textContent = sign;
      button.ariaLabel = name;
      // Rounds before it steps, so from 13.6 plus leads to 15 and minus to 13. The limits are kept
      // by setZoomAndCenter.
      button.onclick = () =>
        map.setZoomAndCenter(Math.round(map.getZoom()) + change, map.getCenter());
      bar.append(button);
    };
    add('+', '放大', 1);
    add('−', '缩小', -1);
    map.container.append(bar);
  }
}

/**
 * The one square corner points down after the turn. Without pointer events, a drag that begins on
 * the pin still reaches the map.
 */
const PIN =
  'position: absolute; top: 50%; left: 50%; z-index: 190; width: 22px; height: 22px; margin: -30px 0 0 -11px; border-radius: 50% 50% 50% 0; background: #c7000a; transform: rotate(-45deg); pointer-events: none';

/** The rider picks a place by moving the map under a pin. */
export class DragPicker implements PositionPicker {
  private readonly map: StandInMap;
  private succeed: (result: PickedPosition) => void = () => {};

  constructor({ map }: { map: StandInMap }) {
    this.map = map;
  }

  on(event: 'success' | 'fail', listener: (result: PickedPosition) => void): void {
    // Keeps one listener, so a later one takes its place; those for 'fail' are not kept.
    if (event === 'success') this.succeed = listener;
  }

  start(): void {
    const pin = document.createElement('div');
    pin.style.cssText = PIN;
    this.map.container.append(pin);
    // Nothing is reported at the start: the first result follows a move that changes the centre.
    this.map.on('moveend', () => {
      const position = this.map.getCenter();
      const nearestPOI = byDistance(toCityPlace(position), [...stops, ...landmarks])[0]!.name;
      this.succeed({ position, nearestPOI });
    });
  }
}
