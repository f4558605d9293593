import { metresBetween } from '@/transit/position/geo';
import type { PathPoint } from '@/transit/records/path';

import type { AiBusMapStop } from '../../AiBusMapV2';
import { toPosition } from '../toPosition';

export type Side = 'top' | 'right' | 'bottom' | 'left';

/** Names of stops farther apart than this don't get in each other's way. */
const NEAR_METRES = 1000;

interface Label {
  position: PathPoint;
  side: Side;
}

function neighbourOf(label: Label, all: (Label | undefined)[]): Label | undefined {
  let nearest: Label | undefined;
  let least = NEAR_METRES;
  for (const other of all) {
    if (!other || other === label) continue;
    const metres = metresBetween(label.position, other.position);
    if (metres < least) [nearest, least] = [other, metres];
  }
  return nearest;
}

/** Turns a label away from its neighbour's, and the neighbour's too if that is on neither side yet. */
function giveWay(label: Label, neighbour: Label): Side {
  const apart = (axis: 0 | 1) => Math.abs(label.position[axis] - neighbour.position[axis]);
  const [first, second]: [Side, Side] = apart(1) < apart(0) ? ['top', 'bottom'] : ['right', 'left'];
  if (neighbour.side === first) return second;
  neighbour.side = second;
  return first;
}

/** On which side of its marker each stop's name stands. The two ends carry none. */
export function labelSides(stops: AiBusMapStop[]): (Side | undefined)[] {
  const labels = stops.map(({ type, lng, lat }): Label | undefined =>
    type === 'start' || type === 'end'
      ? undefined
      : { position: toPosition(lng, lat), side: 'right' },
  );
  return labels.map((label) => {
    if (!label) return undefined;
    const neighbour = neighbourOf(label, labels);
    label.side = neighbour ? giveWay(label, neighbour) : 'right';
    return label.side;
  });
}
