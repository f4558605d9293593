/** Draws the stand-in servers' video, a bus that hums through the city: `npx tsx scripts/recordClip.ts`. */
import { writeFileSync } from 'node:fs';
import path from 'node:path';

import { chromium } from '@playwright/test';

import playwrightConfig from '../playwright.config';

import { box } from './pictures/parts';
import { city } from './pictures/scenery';
import { shuttle } from './pictures/shuttle';

const FRAMES = 60;
const FRAME_MS = 80;

/**
 * The road is 344 wide and the bus 120, so x runs through 464 units, from -120 up to 344. Frame 0
 * has x = 112, the bus in the middle; frame 30 has x = -120, just outside on the left. Frame 59
 * has about 104.3, one step before 112, so the clip repeats without a jump.
 */
const frame = (index: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 344 200" width="516" height="300">${[
    box(0, 0, 344, 200, 0, '#DCEBFF'),
    city({ x: 8, y: 150, width: 327 }, '#C3DAFB', '#A9C8F6', '#8FB4EC'),
    box(0, 150, 344, 50, 0, '#7E9CCB'),
    shuttle({ x: ((112 + (index * 464) / FRAMES + 120) % 464) - 120, y: 96, width: 120 }),
  ].join('')}</svg>`;

/** Runs in the browser, which has the encoder. */
async function record({ frames, ms }: { frames: string[]; ms: number }): Promise<number[]> {
  // Playwright sends this function to the page as text, so it can use nothing from this module,
  // only its argument.
  const canvas = Object.assign(document.createElement('canvas'), { width: 516, height: 300 });
  const options = { mimeType: 'video/mp4', videoBitsPerSecond: 40_000, audioBitsPerSecond: 12_000 };
  const audio = new AudioContext();
  const sound = audio.createMediaStreamDestination();
  const hum = new OscillatorNode(audio, { frequency: 220 });
  hum.connect(new GainNode(audio, { gain: 0.05 })).connect(sound);
  hum.start();
  const tracks = [...canvas.captureStream().getTracks(), ...sound.stream.getTracks()];
  const recorder = new MediaRecorder(new MediaStream(tracks), options);
  // Without a time slice the recorder hands over its data in one piece after `stop`, so a promise
  // that resolves once is enough.
  const recorded = new Promise<BlobEvent>((resolve) => (recorder.ondataavailable = resolve));
  for (const svg of frames) {
    const image = new Image();
    image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
    await image.decode();
    canvas.getContext('2d')!.drawImage(image, 0, 0);
    // Starts only once the first frame is on the canvas, so the clip doesn't open on an empty
    // picture.
    if (recorder.state === 'inactive') recorder.start();
    // Recording runs in real time: 60 waits of 80 ms make at least 4.8 seconds.
    await new Promise((resolve) => setTimeout(resolve, ms));
  }
  recorder.stop();
  // Plain numbers pass from the page back to Node, where `main` makes a buffer of them.
  return [...new Uint8Array(await (await recorded).data.arrayBuffer())];
}

async function main() {
  const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
  const page = await browser.newPage();
  const frames = Array.from({ length: FRAMES }, (_, index) => frame(index));
  const bytes = await page.evaluate(record, { frames, ms: FRAME_MS });
  writeFileSync(path.join(__dirname, '../gateway/plain/clip.mp4'), Buffer.from(bytes));
  await browser.close();
}

void main();
