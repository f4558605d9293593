/** @jest-environment jsdom */
import type { BusInfo } from '@/api/lineRecords';
import type { MapStationItem, MapVehicleItem } from '@/maps/MapMessage';
import type { PathPoint } from '@/transit/records/path';

import { openTestPage } from '../../../../../gateway/mapscript/openTestPage';
import type { BusMapCommand } from '../BusMap';

import './busMap';

/**
 * One page serves all the tests, so what a test draws would still be there for the next.
 */
const page = openTestPage<BusMapCommand>();
beforeEach(() => {
  // The log is emptied after the command, so messages told while clearing go too. Setting `length`
  // empties the array in place and keeps the one the page holds.
  page.send({ action: 'clear_map' });
  page.told.length = 0;
});

/** What can be read at each marker. */
const texts = () =>
  page.markers().map((marker) => (marker.querySelector('.bare') ? '' : marker.textContent?.trim()));
/** The pictures' names for blind riders. */
const numbers = () => page.markers().map((marker) => marker.querySelector('img')?.alt);
/**
 * Gives the page time for work it puts off to a frame. Mutation observers report in microtasks, so
 * they have been called by then as well.
 */
const frame = () => new Promise((resolve) => requestAnimationFrame(resolve));

describe('stations', () => {
  // Five stops numbered 1 to 5; the fourth, 北街, is the rider's own. It and the two ends are the
  // names expected at every zoom below.
  const line = ['东站', '南街', '西站', '北街', '码头'].map((statName, index): MapStationItem => ({
    statName,
    statSeq: index + 1,
    lng: 120 + index / 100,
    lat: '30',
    isNowStation: index === 3,
  }));
  const draw = (data: MapStationItem[], mapZoom = 14) =>
    page.send({ action: 'set_stations', data, mapZoom });

  // An empty string stands for a marker without a name. Zoom 13 thus expects five markers, two of
  // them bare, whereas 13.5 and 12 expect three markers in all.
  test.each([
    [14, ['东站', '南街', '西站', '北街', '码头']],
    [13.5, ['东站', '北街', '码头']],
    [13, ['东站', '', '', '北街', '码头']],
    [12, ['东站', '北街', '码头']],
  ])('at zoom %s the names are %j', (zoom, names) => {
    // The first drawing leaves five named markers behind, so the second must also take away what
    // its zoom does not show.
    draw(line, 14);
    draw(line, zoom);
    expect(texts()).toEqual(expect.arrayContaining(names));
    // `arrayContaining` lets order and surplus pass; the length catches a marker too many.
    expect(texts()).toHaveLength(names.length);
  });

  const notice = (showType: number, title = '改道') => ({
    details: { showType, title, statSeq: 1, stationName: '' },
  });
  // The file name at the end of each picture's address; undefined for a marker that has no
  // picture.
  const pictures = () =>
    page
      .markers()
      .map((marker) => marker.querySelector('img')?.getAttribute('src')?.split('/').at(-1));

  test('a notice shows what it says of its station', () => {
    draw([
      { ...line[0]!, ...notice(1) },
      { ...line[1]!, ...notice(2) },
      { ...line[3]!, ...notice(2) },
      { ...line[4]!, ...notice(3) },
    ]);
    // Type 1 gives the title and no picture. Type 2 swaps the picture at 南街, but the rider's own
    // station, 北街, keeps the usual one. Type 3 leaves 码头 without text, although it is an end of
    // the line.
    expect(texts()).toEqual(['东站(改道)', '南街(改道)', '北街(改道)', '']);
    expect(pictures()).toEqual([
      undefined,
      'bus_no_station.png',
      'bus_station.png',
      'bus_station.png',
    ]);
  });

  test('card points show at every zoom', () => {
    // The card point stands between the two ends and has no `statSeq`; zoom 5 is far below those
    // where stops in between lose their names.
    draw([line[0]!, { type: '2', name: '充值点', lng: 120, lat: 30 }, line[4]!], 5);
    expect(texts()).toContain('充值点');
  });

  test("the server's texts stay texts", () => {
    const text = '<img src=x onerror="alert(1)"> & "南街"';
    // The markup sits in both the name and the title. Were it parsed, `textContent` would lose the
    // tag and an `img` would turn up among the pictures.
    draw([{ ...line[0]!, statName: text, ...notice(1, text) }]);
    expect(texts()).toEqual([`${text}(${text})`]);
    expect(pictures()).toEqual([undefined]);
  });

  test('a line that calls twice at its first stop shows it twice', () => {
    // The last record repeats the name and `statSeq` 1 at another longitude. Markers told apart by
    // `statSeq` alone would lose one of the two.
    draw([line[0]!, line[1]!, { ...line[0]!, lng: 121 }]);
    expect(texts()).toEqual(['东站', '南街', '东站']);
  });
});

describe('vehicles', () => {
  // Three sides of a square: east, then north, then west.
  const path: PathPoint[] = [
    [120, 30],
    [120.1, 30],
    [120.1, 30.1],
    [120, 30.1],
  ];
  const vehicle = (busGps: string, [lng, lat]: PathPoint, more: Partial<MapVehicleItem> = {}) => {
    // Longitude goes in as a string and latitude as a number, so the page has to cope with both.
    const bus = { busGps, gCJ02Lng: String(lng), gCJ02Lat: lat };
    return { ...(bus as BusInfo), isNowBus: true, ...more };
  };
  const draw = (...data: MapVehicleItem[]) =>
    page.send({ action: 'bus_maker', data, lineArr: path });

  // The limit of 300 m is exclusive: 299 still gets a label. An unknown distance gets none, nor
  // does a vehicle that is not followed, even at 50 m.
  test.each<[MapVehicleItem['busMeter'], boolean, string]>([
    [50, true, '已到站'],
    ['80', true, '即将到站'],
    [299, true, '即将到站'],
    [300, true, ''],
    [undefined, true, ''],
    [50, false, ''],
  ])('%s m from its station (followed: %s) it says "%s"', (busMeter, isNowBus, label) => {
    draw(vehicle('0812', path[0]!, { busMeter, isNowBus }));
    expect(texts()).toEqual([label]);
  });

  test('they are turned the way they go, and by 90° at the end', () => {
    draw(...path.map((place, index) => vehicle(String(index), place)));
    const turns = page
      .markers()
      .map((marker) => marker.querySelector('img')?.parentElement?.style.transform);
    // One vehicle stands on each corner. East is 90°, north 0°, west 270°; the last corner has no
    // next point to head for and gets 90°.
    expect(turns).toEqual(['rotate(90deg)', 'rotate(0deg)', 'rotate(270deg)', 'rotate(90deg)']);
  });

  test('a poll touches only what has changed, and a tap tells the newest of it', async () => {
    draw(vehicle('1', path[0]!), vehicle('2', path[1]!));
    const [first] = page.markers();
    const changed = jest.fn();
    const observer = new MutationObserver(changed);
    observer.observe(document.body, { subtree: true, childList: true, attributes: true });

    // Just `busTime` differs, which shows nowhere on the marker, so the document must stay
    // untouched.
    draw(vehicle('1', path[0]!, { busTime: 60 }), vehicle('2', path[1]!));
    await frame();
    expect(changed).not.toHaveBeenCalled();

    draw(vehicle('1', path[0]!, { busTime: 30 }), vehicle('2', [120.1, 30.01]));
    await frame();
    // Each call brings an array of records and the observer itself. `flat(2)` puts them in one
    // row, so a length of 2 means one call with a single record: the second vehicle's move.
    expect(changed.mock.calls.flat(2)).toHaveLength(2);
    expect(page.markers()[0]).toBe(first);

    first!.click();
    // The marker was never redrawn, yet the tap tells a `busTime` of 30 and not the 60 or the
    // missing value from before.
    expect(page.told).toEqual([
      { action: 'clickMarker', data: vehicle('1', path[0]!, { busTime: 30 }) },
    ]);
    observer.disconnect();
  });

  test('one without a position ends the drawing, and the page goes on', () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    draw(vehicle('old', path[0]!));
    // The second vehicle has no coordinates. The first is drawn, the third is not, and the old one
    // is gone; the next command must work again.
    draw(vehicle('1', path[0]!), { busGps: '2' } as MapVehicleItem, vehicle('3', path[0]!));
    expect(numbers()).toEqual(['公交车1']);
    expect(warn).toHaveBeenCalledTimes(1);
    draw(vehicle('4', path[0]!));
    expect(numbers()).toEqual(['公交车4']);
  });

  test('without a path there is none', () => {
    draw(vehicle('1', path[0]!));
    // The vehicle has a position, but the path is empty: the marker drawn before must go, and no
    // new one may come.
    page.send({ action: 'bus_maker', data: [vehicle('1', path[0]!)], lineArr: [] });
    expect(texts()).toEqual([]);
  });
});

test('the screen hears where the map has gone', async () => {
  page.send({ action: 'center_current_position', data: { lng: '120.05', lat: '30.02' } });
  await frame();
  // Both messages come after a frame, the zoom before the place, and the place as "lng,lat" in one
  // string.
  expect(page.told).toEqual([
    { action: 'mapZoomend', data: 14 },
    { action: 'mapMoveend', data: '120.05,30.02' },
  ]);
});

test('lines are drawn in their colours, one layer at a time', () => {
  const road = (strokeColor: string) => ({
    path: [[120, 30] as PathPoint, [120.1, 30] as PathPoint],
    strokeColor,
    outlineColor: '#000',
  });
  // The result follows the order of this list, not the order of drawing.
  const colours = () =>
    ['green', 'grey', 'red'].filter((colour) => document.querySelector(`path[stroke=${colour}]`));
  // The grey road has an empty path and must leave no trace, nor keep the green one after it from
  // being drawn.
  const line = { polyLine: [{ ...road('grey'), path: [] }, road('green')] };
  page.send({ action: 'set_polyLine', data: line });
  page.send({ action: 'set_crowding', data: { oneResult: [road('red')] } });
  expect(colours()).toEqual(['green', 'red']);
  // An empty result clears the red crowding layer and leaves the line's own layer alone.
  page.send({ action: 'set_crowding', data: { oneResult: [] } });
  expect(colours()).toEqual(['green']);
});
