import { dragged, zoomedAround, type Camera } from './camera';
import type { Spot } from './projection';

interface Movable {
  camera: Camera;
  /** The rider takes hold of the map. */
  hold(): void;
  show(camera: Camera): void;
  beginDrag(): void;
  drag(): void;
  /** The rider has let go of it. */
  release(wasDragged: boolean): void;
}

/** A finger that rests always trembles a little: that far it is still a tap. */
const TAP_RADIUS = 5;
/** Pixels of the wheel for one step closer. */
const WHEEL_STEP = 100;
const WHEEL_PAUSE_MS = 150;

const distance = (one: Spot, other: Spot) => Math.hypot(one.x - other.x, one.y - other.y);

/** Where several fingers are together, and how far apart. */
function grip(fingers: Map<number, Spot>) {
  const [one, other = one] = [...fingers.values()] as [Spot, Spot?];
  return {
    middle: { x: (one.x + other!.x) / 2, y: (one.y + other!.y) / 2 },
    spread: distance(one, other!) || 1,
  };
}

/** The spot of an event, from the middle of the map. */
function spotOf({ clientX, clientY }: MouseEvent, area: HTMLElement): Spot {
  const { left, top, width, height } = area.getBoundingClientRect();
  return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
}

function followFingers(area: HTMLElement, map: Movable): void {
  const fingers = new Map<number, Spot>();
  let begin: Spot | undefined;
  let isDragged = false;

  area.addEventListener('pointerdown', (event) => {
    fingers.set(event.pointerId, spotOf(event, area));
    begin ??= spotOf(event, area);
    map.hold();
  });

  area.addEventListener('pointermove', (event) => {
    if (!fingers.has(event.pointerId) || !begin) return;
    const spot = spotOf(event, area);
    if (!isDragged && distance(spot, begin) < TAP_RADIUS) return;
    if (!isDragged) {
      area.setPointerCapture(event.pointerId);
      map.beginDrag();
    }
    isDragged = true;
    const before = grip(fingers);
    const { middle, spread } = grip(fingers.set(event.pointerId, spot));
    const moved = dragged(map.camera, middle.x - before.middle.x, middle.y - before.middle.y);
    map.show(zoomedAround(moved, Math.log2(spread / before.spread), middle));
    map.drag();
  });

  const lift = ({ pointerId }: PointerEvent) => {
    if (!fingers.delete(pointerId) || fingers.size > 0) return;
    map.release(isDragged);
    [begin, isDragged] = [undefined, false];
  };
  for (const end of ['pointerup', 'pointercancel', 'pointerleave'] as const)
    area.addEventListener(end, lift);
}

function followWheel(area: HTMLElement, map: Movable): void {
  let pause = 0;
  area.addEventListener('wheel', (event) => {
    event.preventDefault();
    map.hold();
    map.show(zoomedAround(map.camera, -event.deltaY / WHEEL_STEP, spotOf(event, area)));
    clearTimeout(pause);
    pause = window.setTimeout(() => map.release(false), WHEEL_PAUSE_MS);
  });
}

/** Lets the rider drag the map and zoom it, with fingers or with a mouse. */
export function followRider(area: HTMLElement, map: Movable): void {
  Object.assign(area.style, { touchAction: 'none', userSelect: 'none' });
  followFingers(area, map);
  followWheel(area, map);
}
