/*
 * Checks `routerHelper` without a real navigator: a fake container records each action as text,
 * and the event bus shows what the screens below are told. The helper keeps its container, its
 * last accepted tap and its last known keys at module level, so these outlive a test, and each
 * test hands over a container of its own first.
 */
import type { NavigationState } from '@react-navigation/native';

import { eventBus } from '../eventBus';
import type { AppEvents } from '../events';

import { routerHelper, type Navigation } from './routerHelper';

/** A navigator that only remembers what it was asked for. */
function fakeNavigation(...names: string[]) {
  const state = {
    key: 'stack',
    index: names.length - 1,
    routeNames: ['FirstFFFBg', 'MainTabPage'],
    routes: names.map((name) => ({ key: name, name })),
  } as unknown as NavigationState;
  const asked: string[] = [];
  const container: Navigation = {
    dispatch(action) {
      // `substitute` dispatches a function of the state, the others a ready action; both end up as
      // one line of text.
      const { type, payload } = typeof action === 'function' ? action(state) : action;
      const { name, routes } = payload as { name?: string; routes?: { name: string }[] };
      asked.push(`${type} ${name ?? routes?.map((route) => route.name).join()}`);
    },
    getRootState: () => state,
    canGoBack: () => names.length > 1,
    goBack: () => asked.push('BACK'),
  };
  routerHelper.setNavigation(container);
  return asked;
}

describe('the guard against a second tap', () => {
  let time = 0;
  beforeEach(() => {
    // The last accepted tap survives from the test before. A jump of 1,000,000 ms puts the first
    // tap of each test well past the 500 ms pause.
    time += 1e6;
    jest.spyOn(Date, 'now').mockImplementation(() => time);
    jest.spyOn(console, 'warn').mockImplementation();
  });
  afterEach(() => jest.restoreAllMocks());

  const navigateAfter = (ms: number) => {
    time += ms;
    routerHelper.navigate('SettingPage');
  };

  it.each([
    ['500 ms later: dropped', [500], 1],
    ['501 ms later: accepted', [501], 2],
    ['a dropped tap does not extend the pause', [300, 300], 2],
    ['a clock set back does not lock the rider out', [-60_000], 2],
  ])('%s', (_, waits, opened) => {
    const asked = fakeNavigation('MainTabPage');
    navigateAfter(0);
    waits.forEach(navigateAfter);
    expect(asked).toHaveLength(opened);
  });

  it('is shared with push, and leaves the other ways alone', () => {
    const asked = fakeNavigation('MainTabPage');
    routerHelper.navigate('SettingPage');
    routerHelper.push({ name: 'SettingPage' });
    routerHelper.navigateForAPI('LoginPage');
    routerHelper.replace({ name: 'MainTabPage' });
    // The push is missing because `navigate` had just started the pause; the last two calls never
    // ask about it.
    expect(asked).toEqual(['NAVIGATE SettingPage', 'NAVIGATE LoginPage', 'REPLACE MainTabPage']);
  });
});

describe('going back', () => {
  const always = ['gobackMap', 'gobackToQRCode', 'backAndUpdate'];
  it.each([
    [
      ['RideCodePage', 'PayManagePage'],
      [...always, 'upDateSigned'],
    ],
    [
      ['FirstFFFBg', 'ArticleDetailPage'],
      [...always, 'goBackAgree'],
    ],
    [
      ['MainTabPage', 'SettingPage'],
      [...always, 'goBackAgreeTwo'],
    ],
    [['MainTabPage', 'SettingPage', 'AboutUsPage'], always],
    [['MainTabPage'], always],
  ])('from the top of %j tells %j', (stack, expected) => {
    const asked = fakeNavigation(...stack);
    const heard: string[] = [];
    const names: (keyof AppEvents)[] = [
      'gobackMap',
      'gobackToQRCode',
      'backAndUpdate',
      'upDateSigned',
      'goBackAgree',
      'goBackAgreeTwo',
    ];
    const subscriptions = names.map((name) =>
      eventBus.addListener(name, () => heard.push(asked.length > 0 ? `late ${name}` : name)),
    );
    routerHelper.goBack();
    subscriptions.forEach((subscription) => subscription.remove());
    expect(heard).toEqual(expected);
    // With a single screen open the events still go out, but nothing is closed.
    expect(asked).toEqual(stack.length > 1 ? ['BACK'] : []);
  });
});

it('substitutes a route wherever it lies, and does nothing when it is gone', () => {
  const below = fakeNavigation('FirstFFFBg', 'LoginPage');
  routerHelper.substitute('FirstFFFBg', { name: 'MainTabPage' });
  expect(below).toEqual(['RESET MainTabPage,LoginPage']);

  const gone = fakeNavigation('LoginPage');
  routerHelper.substitute('FirstFFFBg', { name: 'MainTabPage' });
  expect(gone).toEqual([]);
});

// Each case is a stack that follows `MainTabPage`, `SettingPage`. A return counts when the new top
// was already open and something above it has gone. `AboutUsPage` is a new key, so neither of the
// last two cases counts.
it.each<[string, string[], boolean, number]>([
  ['the back key or a swipe', ['MainTabPage'], false, 1],
  ['the arrow', ['MainTabPage'], true, 1],
  ['a screen in the place of another', ['MainTabPage', 'AboutUsPage'], false, 0],
  ['a screen above', ['MainTabPage', 'SettingPage', 'AboutUsPage'], false, 0],
])('%s leaves %j', (_, after, byArrow, returns) => {
  fakeNavigation('MainTabPage', 'SettingPage');
  // Makes the helper remember the two open keys, which the second call compares with the new
  // stack.
  routerHelper.followStack();
  const heard = jest.fn();
  const subscription = eventBus.addListener('goBackAgreeTwo', heard);
  // `goBack` announces the return itself, and `followStack` then recognises the closed key and
  // stays silent: one event, not two.
  if (byArrow) routerHelper.goBack();
  fakeNavigation(...after);
  routerHelper.followStack();
  subscription.remove();
  expect(heard).toHaveBeenCalledTimes(returns);
});
