import { queryAdvertByLocation } from '@/api/adverts';
import { phone } from '@/platform/standIn/phone';

import { showHomeAd } from './interstitials';
import { showSplashAd } from './showSplashAd';

jest.mock('@/api/adverts', () => ({ queryAdvertByLocation: jest.fn() }));
jest.mock('./interstitials', () => ({ showHomeAd: jest.fn() }));

const MODULE = 'AdvertModule';
const forever = () => new Promise(() => {});

/**
 * The kind of content decides the path: 2 leads to the SDK's advert, while 1, the operator's own
 * pictures, is passed over.
 */
const space = (contentType: number, custom?: string) => ({
  code: '9000',
  data: { contentType, advertGroupVos: [{ id: 1, material: { custom } }] },
});
const sdkAdvert = space(2, '{"iOS":"i1","Android":"a1"}');

const enterMain = jest.fn();
const callsOf = (operation: string) => phone.calls.filter((call) => call.operation === operation);

async function start(answer: unknown) {
  jest.mocked(queryAdvertByLocation).mockReturnValue(Promise.resolve(answer) as never);
  showSplashAd(enterMain);
  await jest.advanceTimersByTimeAsync(1000);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  phone.calls = [];
  // Later tests replace these answers with errors or silence, so each test starts from an SDK that
  // loads and shows.
  for (const operation of ['load', 'show']) phone.answer(MODULE, operation, undefined);
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

function expectMainOnce() {
  expect(enterMain).toHaveBeenCalledTimes(1);
  expect(showHomeAd).toHaveBeenCalledTimes(1);
}

it.each([
  ['a place that is empty', { code: '9000', data: { contentType: 2, advertGroupVos: [] } }],
  ['pictures of the operator', space(1)],
  ['an unreadable placement', space(2, '{')],
  ['no placement for this phone', space(2, '{"Android":"a1"}')],
  ['a refusal', { code: '500', data: null }],
])('goes straight on with %s', async (_, answer) => {
  await start(answer);
  expectMainOnce();
  expect(callsOf('load')).toEqual([]);
});

it.each(['closed', 'skipped'])('shows the advert until it is %s', async (end) => {
  await start(sdkAdvert);
  expect(callsOf('load')[0]?.args.slice(1, 3)).toEqual(['splash', 'i1']);
  const advert = callsOf('show')[0]?.args[0];
  // An event that names another advert must not end this one, even after a minute.
  phone.emit(MODULE, end, 'another advert');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(enterMain).not.toHaveBeenCalled();

  phone.emit(MODULE, end, advert);
  // A second ending for the same advert must neither enter the main frame again nor destroy the
  // advert twice.
  phone.emit(MODULE, 'closed', advert);
  await jest.advanceTimersByTimeAsync(0);
  expectMainOnce();
  expect(callsOf('destroy')).toHaveLength(1);
});

it('waits 5 s for the server to name the advert', async () => {
  await start(new Promise((resolve) => setTimeout(() => resolve(sdkAdvert), 4500)));
  // With the second inside `start` this makes 4.8 s: the answer came at 4.5 s, within the limit,
  // and the advert is up.
  await jest.advanceTimersByTimeAsync(3800);
  expect(callsOf('show')).toHaveLength(1);
  expect(enterMain).not.toHaveBeenCalled();

  await start(forever());
  // Now 5 s are full without an answer. The first advert never ended, so the single entry comes
  // from this start.
  await jest.advanceTimersByTimeAsync(4000);
  expectMainOnce();
});

it('starts without an answer of the SDK', async () => {
  phone.answer(MODULE, 'init', forever);
  await start(space(1));
  await jest.advanceTimersByTimeAsync(5000);
  expectMainOnce();
  // `beforeEach` renews only 'load' and 'show', so the silent 'init' has to be undone here.
  phone.answer(MODULE, 'init', undefined);
});

it.each([
  ['fails to load', 'load', new Error('no fill')],
  ['fails to show', 'show', new Error('expired')],
  ['never loads', 'load', forever],
  ['never shows', 'show', forever],
])('does not hold the rider up with an advert that %s', async (_, operation, answer) => {
  phone.answer(MODULE, operation, answer);
  await start(sdkAdvert);
  await jest.advanceTimersByTimeAsync(5000);
  expectMainOnce();
  // An advert that failed or hung is still destroyed, and just once.
  expect(callsOf('destroy')).toHaveLength(1);
});
