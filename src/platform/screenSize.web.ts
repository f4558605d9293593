/** On a wide window the page shows the app in a frame of this size (public/index.html). */
const frame = { width: 414, height: 896 };
const framed = globalThis.innerWidth > 600;

export const screenSize = {
  width: framed ? frame.width : globalThis.innerWidth,
  height: framed ? Math.min(frame.height, globalThis.innerHeight) : globalThis.innerHeight,
  pixelRatio: globalThis.devicePixelRatio,
};
