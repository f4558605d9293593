/*
 * Checks the top-up gate by its two callbacks: `onOk` runs at once, `onBlocked` only when the
 * dialog's button is pressed.
 */
import { refundApplyInfo } from '@/api/universal';
import { showDialog } from '@/components/overlay/dialog';

import { UnAddMoney } from './UnAddMoney';

jest.mock('@/api/universal', () => ({ refundApplyInfo: jest.fn() }));
jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));

/**
 * Builds an answer with one record for each state; without states the list is empty, which means
 * no application.
 */
const answers = (code: string, states: unknown[] = []) =>
  jest.mocked(refundApplyInfo).mockResolvedValue({
    code,
    data: { records: states.map((state) => ({ state })) as [] },
  });

beforeEach(() => jest.clearAllMocks());

// Finished states match as number or text, so '80' counts as 80. A missing or empty state matches
// none of them and therefore blocks.
it.each([
  ['no application', [], 'ok'],
  ['a finished one', [40], 'ok'],
  ['a withdrawn one, told as text', ['80'], 'ok'],
  ['a running one', [20], 'blocked'],
  ['one without a state', [undefined], 'blocked'],
  ['one whose state is empty', [''], 'blocked'],
])('%s', async (_, states, outcome) => {
  answers('9000', states);
  const onOk = jest.fn();
  const onBlocked = jest.fn();
  await UnAddMoney(onOk, onBlocked);
  const dialog = jest.mocked(showDialog).mock.lastCall?.[0];
  // Where the rider may go on there is no dialog, and the optional chain does nothing.
  await dialog?.buttons[0]?.onPress?.();
  expect([onOk.mock.calls.length, onBlocked.mock.calls.length]).toEqual(
    outcome === 'ok' ? [1, 0] : [0, 1],
  );
});

it('lets nobody on without a good answer', async () => {
  const onOk = jest.fn();
  jest.mocked(refundApplyInfo).mockRejectedValueOnce(new Error('offline'));
  await UnAddMoney(onOk);
  // An answer that arrives with another code than success counts as unknown too, just like the
  // failed request.
  answers('6006');
  await UnAddMoney(onOk);
  expect(onOk).not.toHaveBeenCalled();
  expect(showDialog).not.toHaveBeenCalled();
});
