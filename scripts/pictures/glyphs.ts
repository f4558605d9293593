/** Icons that the open set lacks, drawn like it: on a field of 24 × 24, lines 2 wide. */
export const glyphs: Record<string, string> = {
  /** A bus from the front. */
  'bus-front': `
    <rect x="4" y="3" width="16" height="15" rx="3"/>
    <path d="M4 12h16M10 6h4M8 15h.01M16 15h.01M7 18v2.5M17 18v2.5M1.5 8v3M22.5 8v3"/>`,
  'filled/bus-front': `
    <path fill-rule="evenodd" d="M7 2h10a4 4 0 0 1 4 4v10a3 3 0 0 1 -2 2.83V20.5a1.5 1.5 0 0 1 -3 0V19H8v1.5a1.5 1.5 0 0 1 -3 0V18.83a3 3 0 0 1 -2 -2.83V6a4 4 0 0 1 4 -4z
      M6.5 7a1 1 0 0 0 -1 1v3.5a1 1 0 0 0 1 1h11a1 1 0 0 0 1 -1V8a1 1 0 0 0 -1 -1z
      M7.25 14.25a1.25 1.25 0 1 0 0 2.5a1.25 1.25 0 0 0 0 -2.5z
      M16.75 14.25a1.25 1.25 0 1 0 0 2.5a1.25 1.25 0 0 0 0 -2.5z"/>
    <rect x="0.5" y="7" width="1.6" height="4.5" rx="0.8"/><rect x="21.9" y="7" width="1.6" height="4.5" rx="0.8"/>`,
  /** A metro train from the front. */
  metro: `
    <path d="M5 9a6 6 0 0 1 6 -6h2a6 6 0 0 1 6 6v5a3.5 3.5 0 0 1 -3.5 3.5h-7a3.5 3.5 0 0 1 -3.5 -3.5z"/>
    <path d="M5 11h14M8.5 14.3h.01M15.5 14.3h.01M8.5 17.5l-2.5 3.5M15.5 17.5l2.5 3.5"/>`,
  'filled/metro': `
    <path fill-rule="evenodd" d="M11 2h2a7 7 0 0 1 7 7v5.5a4 4 0 0 1 -3.1 3.9l1.7 2.3a1 1 0 0 1 -1.6 1.2L14.6 18.5H9.4L7 21.9a1 1 0 0 1 -1.6 -1.2l1.7 -2.3A4 4 0 0 1 4 14.5V9a7 7 0 0 1 7 -7z
      M10.5 5A3.8 3.8 0 0 0 6.7 8.8V10a1 1 0 0 0 1 1h8.6a1 1 0 0 0 1 -1V8.8A3.8 3.8 0 0 0 13.5 5z
      M8.25 13a1.25 1.25 0 1 0 0 2.5a1.25 1.25 0 0 0 0 -2.5z
      M15.75 13a1.25 1.25 0 1 0 0 2.5a1.25 1.25 0 0 0 0 -2.5z"/>`,
  /** The route between two stops, its line heavier than in the plain icon. */
  'filled/route': `
    <circle cx="5" cy="19" r="3"/><circle cx="19" cy="5" r="3"/>
    <path d="M11 19h5.5a3.5 3.5 0 0 0 0 -7h-8a3.5 3.5 0 0 1 0 -7h4.5" fill="none" stroke="currentColor" stroke-width="2.8" stroke-linecap="round"/>`,
  /** The sign of a stop. */
  station: `<rect x="5" y="3" width="14" height="10" rx="2.5"/><path d="M9 8h6M12 13v8M8.5 21h7"/>`,
};
