/*
 * Runs the home page's loaders against a test gateway that answers by address, and checks what
 * they return for good, empty, refused and dropped answers. Each test begins with a newly
 * connected gateway and a stored token; deleting the token logs the rider out.
 */
import { store } from '@/app/store';

import { connectGateway, type Gateway } from '../../../gateway/createGateway';

import { hasUnreadMessages, loadNotice, loadQuestionnaire, loadWeather } from './loaders';

const WHITE_LIST = '/market/market/QueryUserWhiteDto';
const GROUP = '/market/market/getMissionGroup';
const NEWS = '/universal/user/v2/getNewsList';
const WEATHER = '/map/v3/weather/weatherInfo';
const UNREAD = '/universal/user/v1/getMsgNoRead';

let gateway: Gateway;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
});

it('takes what is missing for none', async () => {
  gateway.next(NEWS, { data: [] }, { data: null }, { code: '5' });
  expect([await loadNotice(), await loadNotice(), await loadNotice()]).toEqual(['', '', '']);

  // Three ways to no weather: a good status without any lives, a status other than 1, and a
  // dropped request.
  gateway.next(WEATHER, { text: '{"status":"1"}' }, { text: '{"status":"0"}' }, { dropped: true });
  const weathers = [await loadWeather(), await loadWeather(), await loadWeather()];
  expect(weathers).toEqual([undefined, undefined, undefined]);
});

// Only the truth value of the data counts, so an empty list means unread messages: [] is truthy in
// JavaScript.
it.each([
  [true, true],
  [[], true],
  [0, false],
  ['', false],
  [null, false],
])('takes unread messages of %j for %s', async (data, expected) => {
  gateway.next(UNREAD, { data });
  expect(await hasUnreadMessages()).toBe(expected);
});

it('asks for no messages when nobody is logged in', async () => {
  await store.delete('token');
  expect(await hasUnreadMessages()).toBe(false);
  expect(gateway.requests).toEqual([]);
});

it('finds the questionnaire of a rider who is on the list', async () => {
  const group = { data: { groupCode: 77, customObj: '/pages/questionnaire' } };
  gateway.always(GROUP, group);
  // The rider is on the list, then not on it, then the question itself is refused.
  gateway.next(WHITE_LIST, { data: { phone: '1' } }, { data: null }, { code: '5' });
  expect(await loadQuestionnaire()).toBe('/pages/questionnaire');
  expect(await loadQuestionnaire()).toBe('');
  expect(await loadQuestionnaire()).toBeUndefined();
  // Five requests and not six: the refusal ends the third call before it asks for the group.
  expect(gateway.requests.map(({ data }) => data)).toEqual([
    { missionGroupCode: 76 },
    { groupCode: 77 },
    { missionGroupCode: 76 },
    { groupCode: 77 },
    { missionGroupCode: 76 },
  ]);
});
