/*
 * Measures the line screen with a crowded line: the frames while its strip and its sheet are
 * moved, then the page's work for two polls. The gateway's answers are built from the shared busy
 * line and must be set before the screen opens. The first poll repeats the vehicles the screen
 * already has, the second brings three that moved, and the difference shows what a change costs.
 * All of it runs throttled, in an order where each step builds on the state the last one left.
 */
import type { Page } from '@playwright/test';

import { openScreen } from '../e2e/support/openScreen';
import type { Gateway } from '../gateway/createGateway';

import { busyLine, vehiclesAfter } from './busyLine';
import type { Figures } from './Figures';
import { framesDuring, longest, rate } from './frames';
import { slowDown } from './openApp';
import { threadTime } from './threadTime';

const SLOWDOWN = 4;
const LINE_DATA = '/nextbus/nextbus/v2';
const FOCUS = 30;

const toDegrees = ([gCJ02Lng, gCJ02Lat]: [number, number]) => ({ gCJ02Lng, gCJ02Lat });
/**
 * 1200 points / 60 stations = 20. The division must come out whole, or the remainder test below
 * would miss stations.
 */
const pointsPerStation = busyLine.lineArr.length / busyLine.stations.length;

const statList = busyLine.stations.map(({ lng, lat, statName, statSeq }) => ({
  ...toDegrees([Number(lng), Number(lat)]),
  statName,
  statSeq,
  statZhpid: `B${statSeq}`,
}));
/**
 * Only the points at which a station lies carry an index, and it counts points, not stations: 0,
 * 20, 40 and so on up to 1180. Elsewhere the spread of false adds nothing.
 */
const linePoint = busyLine.lineArr.map((point, index) => ({
  ...toDegrees(point),
  ...(index % pointsPerStation === 0 && { index }),
}));

/** The line's vehicles, as they stand to the station in its middle. */
function answerVehicles(gateway: Gateway, seconds: number, moving: number): void {
  const vehicles = vehiclesAfter(seconds, moving);
  // The vehicle at point 580 gets station 30 and still counts as before; the next one, at point
  // 609, gets 32 and comes after. Reversing the first group puts the vehicle nearest to the middle
  // station first.
  const isBefore = ({ lineWstationN }: (typeof vehicles)[number]) => Number(lineWstationN) <= FOCUS;
  gateway.always(`${LINE_DATA}/getLineInfoById`, {
    data: {
      busListBefore: vehicles.filter(isBefore).reverse(),
      busListAfter: vehicles.filter((vehicle) => !isBefore(vehicle)),
    },
  });
}

declare global {
  interface Window {
    drawnAnew: Set<Element>;
  }
}

/** Notes each station of the strip in which something changes from now on. */
function watchStations(): void {
  window.drawnAnew = new Set();
  new MutationObserver((changes) => {
    for (const { target } of changes) {
      // Climbs from the changed element to the nearest one with a direct child whose label starts
      // like a station's name. The set holds each station once, however often it changes.
      const station = (target as Element).closest(':has(> [aria-label^="第"])');
      if (station) window.drawnAnew.add(station);
    }
  }).observe(document.body, { subtree: true, childList: true, attributes: true });
}

async function refresh(page: Page): Promise<void> {
  // Listening starts before the tap, since a quick answer could otherwise be missed and the wait
  // would run out.
  const crowding = page.waitForResponse((answer) => answer.url().endsWith('getBusCrowded'));
  await page.getByRole('button', { name: '刷新' }).click();
  await (await crowding).finished();
  await page.waitForTimeout(500);
}

/** As with a finger, there and back. */
async function scroll(page: Page, place: { x: number; y: number }, way: object): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const gesture = { ...place, speed: 1500, gestureSourceType: 'touch', repeatCount: 3 } as const;
  await session.send('Input.synthesizeScrollGesture', { ...gesture, ...way });
}

async function openBusyLine(page: Page, gateway: Gateway): Promise<void> {
  gateway.always(`${LINE_DATA}/getLineSiteInfoByLineId`, {
    data: {
      lineUuid: '12_0',
      s2eNum: '12',
      s2eName: '东站-西站',
      lineStart: '05:30',
      lineEnd: '23:00',
      price: 2,
      statList,
    },
  });
  gateway.always(`${LINE_DATA}/getLinePointInfoByLineIdNew`, { data: { linePoint } });
  answerVehicles(gateway, 0, 0);
  // The station in focus is the one by which the vehicles are split, so both take their number
  // from the same constant.
  const focus = { lineUuid: '12_0', cur_station_name: `第${FOCUS}站公交站` };
  await openScreen(page, gateway, { name: 'RouteDetailPage', params: focus });
  await page.getByRole('button', { name: '更多车辆' }).waitFor();
  await page.waitForTimeout(3000);
}

/** A line with 60 stations and 40 vehicles, on a phone at a quarter of this machine's speed. */
export async function measureLineDetail(page: Page, gateway: Gateway): Promise<Figures> {
  await openBusyLine(page, gateway);
  await slowDown(page, SLOWDOWN);
  const strip = await framesDuring(page, () =>
    scroll(page, { x: 180, y: 560 }, { xDistance: 900 }),
  );
  const sheet = await framesDuring(page, () =>
    scroll(page, { x: 40, y: 400 }, { yDistance: -300 }),
  );

  const timeOf = await threadTime(page);
  const idle = await timeOf(() => refresh(page));
  // Set up after the idle poll, so that only changes from the second one are counted.
  await page.evaluate(watchStations);
  // 20 seconds make 5 points of the path: the first three vehicles go from 0, 29 and 58 to 5, 34
  // and 63. The second keeps its station number, 3, while the others move up by one.
  answerVehicles(gateway, 20, 3);
  const moved = await timeOf(() => refresh(page));
  const drawnAnew = await page.evaluate(() => window.drawnAnew.size);
  return {
    'poll in which no vehicle moved, ms': idle,
    'poll in which 3 of 40 moved, ms': moved,
    'stations drawn anew by it': drawnAnew,
    'frames a second while the strip is scrolled': rate(strip),
    'longest frame while the strip is scrolled, ms': longest(strip),
    'frames a second while the sheet is pulled': rate(sheet),
    'longest frame while the sheet is pulled, ms': longest(sheet),
  };
}
