/*
 * Opens the app's screens one by one and fails on errors in the console, faults of the gateway or
 * a badly drawn tree. All tests share one app, so the first has to stay first: it checks the stack
 * and the stops as the start leaves them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native/pure';

import { routerHelper, type Target } from '@/app/navigation/routerHelper';
import { routes } from '@/app/navigation/routes';
import { store } from '@/app/store';

import { COMPILING_MS, startRelease, wait } from './support/startRelease';

let app: Awaited<ReturnType<typeof startRelease>>;

beforeAll(async () => {
  app = await startRelease();
}, COMPILING_MS);

afterAll(() => screen.unmount());

test('a release gets past the consent to the stops around the rider', async () => {
  expect(app.takeFaults()).toEqual([]);
  expect(routerHelper.stack()).toEqual(['MainTabPage']);
  // The stored position would stand in for a missing fix.
  expect(await store.get('myCoords')).toMatchObject({ accuracy: 10 });
  // Looks for distances such as 200米 or 200m. At least one must be there, even if hidden from
  // screen readers.
  expect(screen.getAllByText(/^\d+(米|m)$/, { includeHiddenElements: true })).not.toEqual([]);
});

/** Anew for each screen, since some end the session. */
async function logIn(): Promise<void> {
  await store.save('token', 't-1001-1');
  await store.save('userId', 1001);
  await store.save('userInfo', { id: 1001, loginName: '13800000001' });
}

async function open(target: Target): Promise<void> {
  // Comes before the reset, so that the screen finds a session from its first moment.
  await logIn();
  act(() => routerHelper.reset(target));
  await wait(1000);
  expect(app.takeFaults()).toEqual([]);
}

test('each tab of the main frame opens', async () => {
  await logIn();
  const tabs = screen.getAllByRole('tab', { includeHiddenElements: true });
  for (const tab of tabs) {
    fireEvent.press(tab);
    await wait(1000);
    // Asked after each tab, so that a failure points to the tab just pressed.
    expect(app.takeFaults()).toEqual([]);
  }
});

test.each<Target>([
  {
    name: 'BigImageShowPage',
    params: { imgs: [{ url: 'https://city.example/1.png' }], defaultIndex: 0 },
  },
  {
    name: 'ArticleDetailPage',
    params: { pageTitle: '通知', article: { title: '改线', time: '', content: '<p>绕行</p>' } },
  },
])('$name shows what it is given', (target) => open(target));

// Goes by the table of routes, so a new route is tested without being added here. The two screens
// above are opened again, this time with nothing to show.
test.each(Object.keys(routes))('%s opens without params', (name) => open({ name } as Target));
