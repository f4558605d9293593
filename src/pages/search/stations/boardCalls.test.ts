/*
 * Holds `getLines` to three outcomes: an empty list, undefined and a rejection.
 */
import { connectGateway } from '../../../../gateway/createGateway';

import { boardCalls } from './boardCalls';

const PATH = '/nextbus/nextbus/v2/getNearTransitionInfo';

test('a station without lines is told from one that nobody knows, and from no answer', async () => {
  const gateway = connectGateway();
  // The queued answers serve the three calls below in this order: a station whose `lineList` is
  // null, no station at all, and a page of markup in place of data.
  gateway.next(
    PATH,
    { data: { retList: [{ lineList: null }] } },
    { data: { retList: [] } },
    { text: '<p>请登录无线网络</p>' },
  );
  expect(await boardCalls.getLines('Z1')).toEqual([]);
  expect(await boardCalls.getLines('Z1')).toBeUndefined();
  await expect(boardCalls.getLines('Z1')).rejects.toThrow();
});
