/*
 * Checks where the cards lead by opening them and catching what reaches the router, and checks how
 * the partner's address is signed. No screen is opened: `targetOf` replaces the three router
 * methods that the cards use and returns the last target, or undefined if none was called.
 */
import { createHash } from 'node:crypto';

import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway } from '../../../../gateway/createGateway';

import { busLineCard, featureCards, routePlanningCard, type FeatureCard } from './cards';
import { partnerAddress } from './partnerAddress';

/** Where a tap leads. */
async function targetOf(card: FeatureCard | undefined): Promise<unknown> {
  let opened: unknown;
  for (const way of ['navigate', 'navigateForAPI', 'reset'] as const) {
    jest.spyOn(routerHelper, way).mockImplementation((target) => void (opened = target));
  }
  await card?.open();
  return opened;
}

// Runs without a login, so a gated feature ends at the login page.
it('asks for a login before exactly these features', async () => {
  const toast = jest.spyOn(toastUtil, 'message').mockReturnValue();
  const gated = [];
  for (const [jump, card] of featureCards) {
    if ((await targetOf(card)) === 'LoginPage') gated.push(jump);
  }
  // The names follow the order of the map's entries, so moving an entry there changes this text.
  expect(gated.join()).toBe(
    '支付管理,乘车记录,定制公交,失物招领,畅游澈港,线路收集,周边优惠,公交众筹',
  );
  // The first toast comes from 乘车记录, the second from 公交市集, which only shows a message.
  expect(toast.mock.calls.flat()).toEqual(['请登录', '正在升级中']);
});

// With a token and user id saved, the same cards reach their own targets.
it('leads a verified rider through the gates', async () => {
  connectGateway();
  await store.save('token', 't-1001-1');
  await store.save('userId', 1001);
  expect(await targetOf(featureCards.get('乘车记录'))).toBe('RideRecordPage');
  expect(await targetOf(featureCards.get('线路收集'))).toMatchObject({
    params: { uri: 'https://city.example/pages/questionnaire/#/?source=app&userId=1001' },
  });
});

it.each([
  ['800路', { lineUuid: '800_0' }],
  ['K1路', { lineNum: 'K1' }],
  ['观光线', { lineNum: '观光线' }],
])('opens the line %s', async (name, params) => {
  expect(await targetOf(busLineCard(name))).toEqual({ name: 'RouteDetailPage', params });
});

// Only the exact name 当前位置 takes on the saved coordinates; another place stays a bare name.
it.each([
  ['当前位置', { name: '当前位置', lat: 31, lng: 121 }],
  ['东站', { name: '东站' }],
])('plans from %s', async (from, start) => {
  await store.save('myCoords', { latitude: 31, longitude: 121 } as never);
  const params = { start, end: { name: '西站' } };
  expect(await targetOf(routePlanningCard(from, '西站'))).toEqual({
    name: 'GoBusStopListPage',
    params,
  });
});

it('signs the partner’s fields in another order than it sends them', () => {
  const signed = 'station_id=100&timestamp=17&uid=7&umobile=138&partner-signing-key';
  const sign = createHash('md5').update(signed).digest('hex').toUpperCase();
  // The time is given in milliseconds and sent in whole seconds: 17999 becomes 17.
  expect(partnerAddress(7, '138', 17_999)).toBe(
    `https://city.example/pages/surroundings/login?station_id=100&uid=7&umobile=138&timestamp=17&sign=${sign}`,
  );
});
