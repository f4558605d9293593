/*
 * Runs the page on fake timers against a mocked submission that takes 100 ms, to check what
 * happens when the rider waits and when they leave early. The listener and the spies are set up
 * once and shared by the tests, so their calls are cleared before each.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { toastUtil } from '@/components/overlay/toast';

import { enterInvitationCode } from './enterInvitationCode';
import { InvitationCodePage } from './InvitationCodePage';

jest.mock('./enterInvitationCode', () => ({ enterInvitationCode: jest.fn() }));

const refreshed = jest.fn();
const fail = jest.spyOn(toastUtil, 'fail');
const goBack = jest.spyOn(routerHelper, 'goBack').mockImplementation();
eventBus.addListener('isBindCodeListener', refreshed);

/**
 * The async form also lets promises settle between timers, which the awaited submission and pause
 * need.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function submit(accepted: boolean) {
  const outcome = { accepted, text: accepted ? '填写成功' : '邀请码不存在' };
  jest
    .mocked(enterInvitationCode)
    .mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(outcome), 100)));
  render(<InvitationCodePage />);
  fireEvent.press(screen.getByRole('button', { name: '提交' }));
}

// Clearing forgets the calls but keeps the empty goBack implementation.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// The answer comes at 100 ms and the pause lasts 500, so nothing closes at 599 and the page closes
// at 600.
it('closes half a second after a success', async () => {
  submit(true);
  await pass(599);
  expect(goBack).not.toHaveBeenCalled();
  await pass(1);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(refreshed).toHaveBeenCalledTimes(1);
});

// The rider leaves at 300 ms, after the answer but within the pause, which still runs out at 600.
it('closes nothing else for a rider who was faster, but still tells of the success', async () => {
  submit(true);
  await pass(300);
  screen.unmount();
  await pass(300);
  expect(refreshed).toHaveBeenCalledTimes(1);
  expect(goBack).not.toHaveBeenCalled();
});

it('keeps a refusal to itself once the rider has left', async () => {
  submit(false);
  screen.unmount();
  await pass(1000);
  expect(fail).not.toHaveBeenCalled();
});
