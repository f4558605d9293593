/*
 * Plays three answers of the submit endpoint to a filled draft and checks, for each, whether the
 * rider is to be shown the history and whether the entered advice is blanked or kept for another
 * try.
 */
import { connectGateway } from '../../../../gateway/createGateway';

import { Draft } from './Draft';

const SUBMIT = '/universal/user/v1/submitAdvice';

jest.spyOn(console, 'warn').mockImplementation();

test.each([
  ['taken', { data: null }, true, ''],
  ['refused', { code: '5000' }, false, '车厢里太热了'],
  ['perhaps taken, as its answer was lost', { dropped: true }, true, '车厢里太热了'],
])('feedback that is %s', async (_, answer, showsHistory, left) => {
  const gateway = connectGateway();
  gateway.next(SUBMIT, answer);
  const draft = new Draft();
  draft.set({ type: { id: 2, feedBackName: '乘车问题' }, advice: '车厢里太热了' });
  expect(await draft.submit()).toBe(showsHistory);
  expect(draft.current().advice).toBe(left);
});
