/*
 * Draws a side view of a bus as one SVG group, moved and scaled by `place`. Its parts are stacked
 * from back to front, with the wheels last so that they cover the body's lower edge.
 */
import { place } from './scenery';

/**
 * Colours only the band along the bottom; the sensor's waves and the lamps share a colour of their
 * own.
 */
export const shuttleBlue = '#2A6CFE';

/**
 * The tyre ends at 74 + 10 = 84, the drawing's lower edge, so at full size the road must lie 84
 * below the bus's `y`.
 */
const wheel = (x: number) =>
  `<circle cx="${x}" cy="74" r="10" fill="#2B3445"/><circle cx="${x}" cy="74" r="4.5" fill="#D9E1EE"/>`;

/** The driverless bus from the side, 120 × 84, with the waves of its sensor above it. */
export const shuttle = (at: Parameters<typeof place>[0], colour = shuttleBlue, waves = '#28A9FF') =>
  place(
    at,
    120,
    `<path d="M52 8a11 11 0 0 1 16 0M47 3.5a18 18 0 0 1 26 0" transform="translate(0 3)" fill="none" stroke="${waves}" stroke-width="2.2" stroke-linecap="round"/>`,
    '<rect x="54" y="14" width="12" height="8" rx="3" fill="#2B3445"/>',
    '<path d="M28 20h64c12 0 18 6 21 17l4 19c2 11 -2 18 -11 18H14c-9 0 -13 -7 -11 -18l4 -19c3 -11 9 -17 21 -17z" fill="#FFFFFF" stroke="#C9D6EC"/>',
    '<path d="M29 26h62c9 0 13.5 4 16 12l3 13H10l3 -13c2.5 -8 7 -12 16 -12z" fill="#2B3445"/>',
    '<path d="M30 26h9L27 51h-9zM88 26h4L80 51h-4z" fill="#FFFFFF" opacity="0.16"/>',
    `<path d="M2.3 61h115.4c0 8 -4 13 -11.7 13H14c-7.7 0 -11.7 -5 -11.7 -13z" fill="${colour}"/>`,
    '<path d="M46 26v44h28V26M60 26v44" fill="none" stroke="#C9D6EC" stroke-width="1.4"/>',
    `<path d="M108 56h6M6 56h6" stroke="${waves}" stroke-width="2.6" stroke-linecap="round"/>`,
    wheel(27),
    wheel(93),
  );
