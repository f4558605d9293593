/*
 * Checks which codes let a rider go on, which bring up the dialog and which end in silence.
 * Refusals come as rejected requests, so the tests also cover their way through the `catch` in
 * `authorised`.
 */
import { getIsDocumentInfo } from '@/api/card';
import { RequestFailure } from '@/api/envelope';
import { showDialog } from '@/components/overlay/dialog';

import { authorised } from './authorised';

jest.mock('@/api/card', () => ({ getIsDocumentInfo: jest.fn() }));
jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));

/**
 * Returns a function, so that the rejected promise is made only when the gate calls the server.
 */
const refusal = (code: string) => () => Promise.reject(new RequestFailure('', code));

it.each([
  ['lets an authorised rider through', async () => ({ code: '9000' }), true, false],
  ['offers the authorisation to others', refusal('2002'), false, true],
  ['offers it when nobody can tell', refusal(''), false, true],
  ['leaves an ended session to the login page', refusal('1003'), false, false],
])('%s', async (_, server, passes, asks) => {
  jest.clearAllMocks();
  jest.mocked(getIsDocumentInfo).mockImplementation(server);
  const go = jest.fn();
  await authorised({ id: 1, loginName: '13800000001' }, go);
  expect(getIsDocumentInfo).toHaveBeenCalledWith({ phone: '13800000001' });
  expect(go).toHaveBeenCalledTimes(passes ? 1 : 0);
  expect(showDialog).toHaveBeenCalledTimes(asks ? 1 : 0);
});
