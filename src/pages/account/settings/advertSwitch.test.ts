/*
 * Checks the advert switch with both server calls mocked: how a status becomes a boolean and is
 * stored, what counts without an answer, and in which order a change is carried out.
 */
import { closeUserAdvert, queryCloseUserAdvert } from '@/api/adverts';
import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';

import { queryAdvertStatus, updateAdvertStatus } from './advertSwitch';

jest.mock('@/api/adverts', () => ({ queryCloseUserAdvert: jest.fn(), closeUserAdvert: jest.fn() }));

const query = jest.mocked(queryCloseUserAdvert);
const change = jest.mocked(closeUserAdvert);
const offline = () => query.mockRejectedValue(new Error('offline'));

// The status is compared strictly with the number 0, so the text '0' counts as off.
it.each([
  [0, true],
  [1, false],
  ['0', false],
])('the server’s status %j is kept as %s', async (status, on) => {
  query.mockResolvedValue({ code: '9000', data: { status } });
  expect(await queryAdvertStatus()).toBe(on);
  expect(await store.get('splashAdEnabled')).toBe(on);
});

// With nothing stored the answer is true, but that default is not written: the store still holds
// null afterwards.
it.each([
  [null, true],
  [false, false],
])('without an answer the stored %s counts, and stays', async (stored, on) => {
  await store.save('splashAdEnabled', stored);
  offline();
  expect(await queryAdvertStatus()).toBe(on);
  // A success without data is treated like a failed request.
  query.mockResolvedValue({ code: '9000' });
  expect(await queryAdvertStatus()).toBe(on);
  expect(await store.get('splashAdEnabled')).toBe(stored);
});

it('tells the adverts of a change once the server has been asked again', async () => {
  const heard = jest.fn(() => expect(query).toHaveBeenCalled());
  const subscription = eventBus.addListener('refreshAdvert', heard);
  await store.save('splashAdEnabled', true);

  // A refusal ends the change before anything is stored or announced, and its message reaches the
  // caller as the error.
  change.mockResolvedValueOnce({ code: '6006', message: '请先绑定手机号' });
  await expect(updateAdvertStatus(false)).rejects.toThrow('请先绑定手机号');
  expect(heard).not.toHaveBeenCalled();
  expect(await store.get('splashAdEnabled')).toBe(true);

  // Forgets the earlier calls, so that the check inside `heard` can be met only by the query of
  // this change.
  query.mockClear();
  // The query after the change fails, so the false below comes from the store, where the change
  // was saved before asking again.
  offline();
  change.mockResolvedValueOnce({ code: '9000' });
  expect(await updateAdvertStatus(false)).toBe(false);
  // The server counts the other way round: false for the rider is sent as 1.
  expect(change).toHaveBeenLastCalledWith({ status: 1 });
  expect(heard).toHaveBeenCalledTimes(1);
  subscription.remove();
});
