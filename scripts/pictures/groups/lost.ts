import { red } from '../palette';
import { box } from '../parts';
import { icon, label, picture } from '../picture';

/** Hangs at the corner of an entry, its lower left corner pointing to it. */
const toEvaluate = picture(
  38,
  17,
  box(0, 0, 38, 17, 8.5, red),
  box(0, 8, 8, 9, 1.5, red),
  label('去评价', 19, 12.2, { size: 10 }),
);

export const pictures = {
  redStar: icon('filled/star', 28, red),
  grayStar: icon('filled/star', 28, '#DDE0E5'),
  toEvaluate,
};
