/** Keeps names readable on whatever lies beneath them. */
const OUTLINE = '1px 1px #fff, -1px 1px #fff, 1px -1px #fff, -1px -1px #fff';

/** The page of a map, and the markers that several maps share. */
export const MAP_STYLE = `
html, body, #map { height: 100%; margin: 0; }
body { font: bold 12px/1.2 -apple-system, 'PingFang SC', 'Noto Sans CJK SC', sans-serif; }
#map { display: grid; place-content: center; background: #f4f4f2; color: #6b6b6b; }
img { display: block; }

/* A finger needs more room than a marker shows. */
.marker { position: relative; cursor: pointer; }
.marker::after { content: ''; position: absolute; inset: -10px; }

.station { position: relative; display: grid; place-content: center; width: 18px; height: 18px; }
.ring { box-sizing: border-box; width: 14px; height: 14px; border: 3.5px solid #fff; border-radius: 50%; background: #fff; }
.ring::before { content: ''; display: block; box-sizing: border-box; width: 7px; height: 7px; border: 2px solid #000; border-radius: 50%; }
/* Beside the line and the vehicles on it, whichever way it runs. */
.name { position: absolute; top: 15px; left: 16px; color: #000; white-space: nowrap; text-shadow: ${OUTLINE}; }
.raised .name { top: auto; bottom: 20px; }
.bare .name { clip-path: inset(50%); }
.notice { color: #999; font-size: 10px; }
.not-served .name { color: #999; }

.card-point { width: 16px; }
.tag { position: absolute; top: 20px; left: 50%; padding: 2px 6px; border-radius: 8px; background: #fff; color: #333; font-size: 10px; white-space: nowrap; transform: translateX(-50%); }

.vehicle { position: relative; }
.arrival { position: absolute; top: -25px; left: 50%; box-sizing: border-box; min-width: 68px; height: 18px; border-radius: 9px; background: #c7000a; color: #fff; font-size: 11px; line-height: 18px; text-align: center; transform: translateX(-50%); }
`;
