/*
 * Checks how an advert is loaded and how its odd values are read. Each test gets a newly connected
 * gateway and a saved token; a test then sets the next answer for a path or looks at the requests
 * that were made.
 */
import type { ActivityCouponCard } from '@/api/coupons';
import { store } from '@/app/store';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { asksForContact, commaList, fitted, grabsLeft, jsonList, loadAdvert } from './advert';

const DETAIL = '/market/market/getAdvDetail';
const ISSUES = '/market/market/queryAppActivityDto';

let gateway: Gateway;

beforeEach(async () => {
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
});

// A failure of either request gives undefined, never an advert with its coupons silently missing.
// A successful answer with null data is different: it gives an empty advert.
test('an advert comes whole or not at all', async () => {
  expect((await loadAdvert(4, jsonList))?.issues).toHaveLength(5);
  for (const path of [DETAIL, ISSUES]) {
    gateway.next(path, { code: '500' });
    expect(await loadAdvert(4, jsonList)).toBeUndefined();
  }
  gateway.next(DETAIL, { data: null });
  expect(await loadAdvert(4, jsonList)).toEqual({ detail: {}, issues: [] });
});

// Each advert is read with the reader that does not fit it. The reader then returns undefined, so
// just the two detail requests go out.
test('the other page’s form of the activities asks for no coupons', async () => {
  const adverts = [await loadAdvert(4, commaList), await loadAdvert(1, jsonList)];
  expect(adverts).toMatchObject([
    { detail: { advId: 4 }, issues: [] },
    { detail: { advId: 1 }, issues: [] },
  ]);
  expect(gateway.requests.map(({ path }) => path)).toEqual([DETAIL, DETAIL]);
});

test('what an advert’s odd values come to', () => {
  // 1 - 2 would be -1, and the floor makes it 0.
  expect(grabsLeft({ roleRushCount: 1, hasRushCount: 2 } as ActivityCouponCard)).toBe(0);
  const messages = ['{"isCollect":"1"}', '{"isCollect":0}', 'no JSON', null];
  expect(messages.map((modelShowMsg) => asksForContact({ modelShowMsg }))).toEqual([
    ...[false, true, true, true],
  ]);
  const sized = (imgWidth: number) => ({ imgUrl: 'a', imgWidth, imgHeight: 50 });
  // 50 * 300 / 100 = 150. A width of 0 gives an infinite height, so that picture is dropped like
  // the ones without a record.
  const heights = [sized(100), sized(0), 'a', null].map((one) => fitted(one, 300)?.height);
  expect(heights).toEqual([150, undefined, undefined, undefined]);
});
