/*
 * Runs the gate against four kinds of server answer and counts how often it passes the rider on
 * and how often it opens a dialog. The API call and the dialog are mocked, while the progress
 * layer runs for real.
 */
import { getPayChannel } from '@/api/card';
import type { PayChannel } from '@/api/payRecords';
import { showDialog } from '@/components/overlay/dialog';
import { currentLayers } from '@/components/overlay/layers';

import { IsOpenIsSaas } from './IsOpenIsSaas';

jest.mock('@/api/card', () => ({ getPayChannel: jest.fn() }));
jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));

/**
 * Taking `unknown` lets a case send the text '1', which the gate's strict comparison with the
 * number 1 does not accept.
 */
const opened = (aliAuth: unknown) => ({ aliAuth }) as PayChannel;
const answer = (channels: PayChannel[]) => async () => ({ code: '9000', data: channels });
const page = async () => ({ code: '', data: '<html>' as unknown as PayChannel[] });

it.each([
  ['passes a rider with an opened channel', answer([opened(0), opened(1)]), 1, 0],
  ['offers a card where no channel is opened', answer([opened(0), opened('1')]), 0, 1],
  ['does neither where nobody can tell', () => Promise.reject(new Error('offline')), 0, 0],
  ['does neither with a page in place of an answer', page, 0, 0],
])('%s', async (_, server, passes, offers) => {
  const onOk = jest.fn();
  jest.mocked(showDialog).mockClear();
  jest.mocked(getPayChannel).mockImplementation(server);
  await IsOpenIsSaas(onOk);
  expect(onOk).toHaveBeenCalledTimes(passes);
  expect(showDialog).toHaveBeenCalledTimes(offers);
  // The progress layer has to be gone after each outcome, a rejected request included.
  expect(currentLayers()).toEqual([]);
});
