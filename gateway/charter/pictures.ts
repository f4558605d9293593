/*
 * Draws the pictures of the charter server as SVG: a vehicle whose size follows its seats, or a
 * logo. The names it understands are those that the catalogue puts in `imags`, such as "car-19".
 */
import type { Answer, Request } from '../exchange';
import { svg } from '../plain/pictures';

const logo = () =>
  svg(
    48,
    48,
    `<circle cx="24" cy="24" r="24" fill="#2b78e4"/>
    <text x="24" y="33" fill="#fff" font-size="26" font-weight="bold" font-family="sans-serif" text-anchor="middle">澈</text>`,
  );

/** From the side: the more seats, the longer and higher. */
function vehicle(seats: number): Answer {
  // Between 2 and 6, and length, height and colour all follow from it. 19 seats give 3, so the
  // body is 100 long, from 30 to 130, with its top at 29. 55 seats would give 7 and are held at 6.
  const windows = Math.min(6, 2 + Math.floor(seats / 11));
  const length = 52 + windows * 16;
  const [left, top] = [(160 - length) / 2, 38 - windows * 3];
  const right = left + length;
  // One colour for each size from 2 to 6, so a higher limit on `windows` needs another colour.
  const colour = ['#56657a', '#1f9d6b', '#2b78e4', '#f07b1a', '#c7000a'][windows - 2];
  // There is one pane more than `windows`, 16 apart. The last one ends 6 before the slanted front
  // window begins.
  const panes = Array.from(
    { length: windows + 1 },
    (_, index) =>
      `<rect x="${left + 7 + index * 16}" y="${top + 7}" width="13" height="16" rx="2" fill="#e8f1fa"/>`,
  );
  // The wheels stay at the same height for all sizes; a bigger vehicle grows upwards from them.
  const wheels = [left + 22, right - 24].map(
    (x) =>
      `<circle cx="${x}" cy="78" r="9" fill="#3a3f47"/><circle cx="${x}" cy="78" r="3.5" fill="#d9dde2"/>`,
  );
  return svg(
    160,
    108,
    `<ellipse cx="80" cy="87" rx="${length / 2 + 4}" ry="4" opacity=".08"/>
    <path d="M${left + 6} ${top} H${right - 20} q9 0 12 9 l8 22 V73 q0 5 -5 5 H${left + 5} q-5 0 -5 -5 V${top + 6} q0 -6 6 -6z" fill="${colour}"/>
    ${panes.join('')}
    <path d="M${right - 26} ${top + 7} h10 q4 0 5 4 l5 15 h-20z" fill="#e8f1fa"/>
    <rect x="${left}" y="65" width="${length}" height="3" fill="#fff" opacity=".5"/>
    ${wheels.join('')}`,
  );
}

/** A file of the charter server: "car-19" is a vehicle with 19 seats, all else a provider's logo. */
export function charterPicture({ query }: Request): Answer {
  // The whole `fid` has to match. A missing one is read as empty text and gets the logo.
  const seats = /^car-(\d+)$/.exec(query.get('fid') ?? '')?.[1];
  return seats ? vehicle(Number(seats)) : logo();
}
