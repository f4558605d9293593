/*
 * Checks against a test gateway how `busGroups` remembers the lines of a group.
 */
import { connectGateway } from '../../../../gateway/createGateway';

import { busGroups } from './busGroups';

test('a group’s lines are asked for once, and again only after a failure', async () => {
  const gateway = connectGateway();
  const path = '/nextbus/nextbus/v2/getLineSideBar';
  const { loadEntries, loadContent } = busGroups();
  const [group] = (await loadEntries())!;

  gateway.next(path, { code: '5000' });
  expect(await loadContent(group!)).toBeUndefined();
  // Both calls start before either has its answer, so they have to share one promise. `toBe` asks
  // for the very same array, and the two requests counted are the failed one and this.
  const [lines, again] = await Promise.all([loadContent(group!), loadContent(group!)]);
  expect(lines?.map(({ s2eNum }) => s2eNum)).toEqual(['12', '8', '24']);
  expect(again).toBe(lines);
  expect(gateway.requests.filter((request) => request.path === path)).toHaveLength(2);
});
