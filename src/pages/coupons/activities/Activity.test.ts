/*
 * Runs Activity against a test gateway that records requests and can be given a different answer
 * for a path. Each test starts with a new gateway and a stored token, then loads an advert through
 * the real request functions. The last test needs no gateway, as it covers the plain rules for
 * limits, contact forms and picture sizes.
 */
import { appAdvActRush, type ActivityCouponCard } from '@/api/coupons';
import { store } from '@/app/store';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { Activity } from './Activity';
import { asksForContact, commaList, fitted, grabsLeft, jsonList } from './advertRules';

const DETAIL = '/market/market/getAdvDetail';
const CARDS = '/market/market/queryAppActivityDto';
const RUSH = '/market/market/appAdvActRush';

let gateway: Gateway;

const asked = (wanted: string) => gateway.requests.filter(({ path }) => path === wanted);

async function open(readNumbers = jsonList, advId = 4) {
  const activity = new Activity(readNumbers);
  await activity.load(advId);
  return { activity, cards: () => activity.view.current().cards };
}

beforeEach(async () => {
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
});

test('a failed detail leaves the page, failed cards leave none', async () => {
  const { activity, cards } = await open();
  // The failed detail ends load before the cards are asked for, so the five from the first load
  // stay.
  gateway.next(DETAIL, { code: '500' });
  await activity.load(4);
  expect(cards()).toHaveLength(5);
  gateway.next(CARDS, { code: '500' });
  await activity.load(4);
  expect(activity.view.current()).toMatchObject({ detail: { advId: 4 }, cards: [] });
});

// Each reader meets a form it cannot read here and gives undefined, and loadCards then skips the
// request.
test('the other page’s form of the activities asks for no cards', async () => {
  await open(commaList, 4);
  await open(jsonList, 1);
  expect(asked(CARDS)).toEqual([]);
});

test('a grab goes out once, and counts only on a yes to an open page', async () => {
  const { activity, cards } = await open();
  const grab = (at: number) => activity.grab(cards()[at]!, appAdvActRush);
  // The first call marks the issue as being grabbed before it waits, so the second finds the mark
  // and returns false without sending.
  expect(await Promise.all([grab(0), grab(0)])).toEqual([true, false]);
  expect(asked(RUSH)).toMatchObject([{ data: { advId: 4, issueAppId: 5 } }]);

  gateway.next(RUSH, { code: '6006' });
  expect(await grab(0)).toBe(false);
  // The request is already out when the page closes, so its answer no longer counts as a success
  // to show.
  const late = grab(1);
  activity.close();
  expect(await late).toBe(false);
});

test('what an advert’s odd values come to', () => {
  // 1 allowed less 2 taken is -1, which is raised to 0.
  expect(grabsLeft({ roleRushCount: 1, hasRushCount: 2 } as ActivityCouponCard)).toBe(0);
  const messages = ['{"isCollect":"1"}', '{"isCollect":0}', 'no JSON', null];
  expect(messages.map((modelShowMsg) => asksForContact({ advId: 1, modelShowMsg }))).toEqual([
    ...[false, true, true, true],
  ]);
  const sized = (imgWidth: number) => ({ imgUrl: 'a', imgWidth, imgHeight: 50 });
  // 50 * 300 / 100 gives 150. A width of 0 gives Infinity, which is rejected, and a bare address
  // or null has no proportions to work from.
  const heights = [sized(100), sized(0), 'a', null].map((one) => fitted(one, 300)?.height);
  expect(heights).toEqual([150, undefined, undefined, undefined]);
});
