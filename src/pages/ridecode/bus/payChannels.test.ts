/*
 * Checks which pay channel becomes the default and what the rider must do next, one list of
 * channels per row.
 */
import type { PayChannel } from '@/api/payRecords';

import { outcomeOf } from './payChannels';

const WALLET = 11;
const ALIPAY = 12;

/**
 * The cast admits values outside the declared types, such as a sort written as text.
 */
const channel = (accountNo: string, fields: Partial<Record<keyof PayChannel, unknown>> = {}) =>
  ({ accountNo, cardSubType: WALLET, aliAuth: 1, sort: 1, status: 1, ...fields }) as PayChannel;

// A sort of '0' counts as the mark but '' does not, while an aliAuth of '1' as text does not count
// as opened.
it.each([
  ['the marked one of several', [channel('A'), channel('B', { sort: 0 })], 'codes of B'],
  ['a mark written as text', [channel('A'), channel('B', { sort: '0' })], 'codes of B'],
  ['two marks', [channel('A', { sort: 0 }), channel('B', { sort: 0 })], 'codes of A'],
  ['the only one, whatever its place', [channel('A', { sort: 3 })], 'codes of A'],
  ['several without a mark', [channel('A'), channel('B', { sort: '' })], 'openChannel'],
  ['none opened', [channel('A', { aliAuth: 0 }), channel('B', { aliAuth: '1' })], 'openChannel'],
  ['a wallet that is short', [channel('A', { status: 2 })], 'topUp of A'],
  ['a debt', [channel('A', { cardSubType: ALIPAY, status: 2 })], 'payRide of A'],
  ['a kind that is not known', [channel('A', { cardSubType: 99 })], 'nothing'],
])('%s', (_, channels, expected) => {
  const choice = outcomeOf(channels);
  // Outcomes without a channel show as their bare step, such as "openChannel".
  const chosen = 'channel' in choice ? ` of ${choice.channel.accountNo}` : '';
  expect(choice.next + chosen).toBe(expected);
});
