/*
 * Runs `metroSteps` against a fake SDK in which each method answers at once from a table. A test
 * changes single answers, visits the tab, and then compares the view drawn at the end or the list
 * of calls made. Loading a code still passes through promises, so tests let these settle before
 * they look.
 */
import { eventBus } from '@/app/eventBus';
import { toastUtil } from '@/components/overlay/toast';
import type { MetroAnswer, MetroSdk } from '@/platform/metro/MetroSdk';

import { metroSteps, nothingYet, type MetroView } from './metroSteps';

// `open` also calls this relay next to the SDK, so it is replaced to keep the tests off the
// network.
jest.mock('@/api/cardRelays', () => ({ pushAppSubwayUserForXiwan: async () => ({}) }));
jest.mock('@/api/services', () => ({ addUserBehavior: async () => ({}) }));

const message = jest.spyOn(toastUtil, 'message').mockReturnValue();

const done = { code: '9000' };
const refused = { code: '1' };
const alipay = { id: 1, payWayName: '支付宝', payWay: '102', pwId: 'P1', signState: 1 };
/**
 * The state is a string here and a number above, since the steps must accept either form.
 */
const unsigned = { ...alipay, signState: '0' };
const channels = (...data: object[]) => ({ ...done, data });

/** A rider for whom everything is in order. */
const answers = {
  queryQrCodeStatus: { ...done, IsOpened: true } as MetroAnswer,
  openQrCodeBusiness: done as MetroAnswer,
  getAllPayChannelList: channels(alipay) as MetroAnswer,
  signPayChannel: done as MetroAnswer,
  setDefaultPayChannel: done as MetroAnswer,
  getQrCode: { ...done, data: 'PNG' } as MetroAnswer,
  getTripRecordList: { ...done, data: [{ state: 2 }] } as MetroAnswer,
};

type Answers = typeof answers;

/** What the SDK is asked, beginning with a visit to the tab, and what the rider sees in the end. */
function visit(changed: Partial<Answers> = {}) {
  const asked: string[] = [];
  // Kept in an object so that the test reads the latest view after `draw` has replaced it.
  const seen = { view: nothingYet };
  const sdk = Object.fromEntries(
    Object.keys(answers).map((name) => [
      name,
      (...args: unknown[]) => {
        // The first function among the arguments takes the answer, and whatever stands before it
        // is the request. `signPayChannel` with '102' is thus logged as 'signPayChannel 102', and
        // a method without arguments by its bare name.
        const first = args.findIndex((arg) => typeof arg === 'function');
        asked.push([name, ...args.slice(0, first)].join(' '));
        const answer = { ...answers, ...changed }[name as keyof Answers];
        (args[first] as (answer: MetroAnswer) => void)(answer);
      },
    ]),
  );
  // Changes are merged into the view, so a new step alone leaves `png` in place.
  const draw = (change: Partial<MetroView>) => (seen.view = { ...seen.view, ...change });
  const metro = metroSteps(sdk as unknown as MetroSdk, draw);
  metro.open();
  return { metro, seen, asked };
}

/**
 * `setImmediate` fires after the pending promise callbacks have run, which lets a chain of already
 * answered requests finish.
 */
const settle = () => new Promise(setImmediate);

// Clears the recorded calls but keeps the mocked behaviour, so each case counts its own toasts
// from zero.
beforeEach(() => jest.clearAllMocks());

// The trips matter only after the code was refused: one trip in state '5' makes the step 'unpaid',
// while refused trips carry no data and leave it at 'failed'. Without Alipay no step is drawn, so
// the view stays 'unknown'.
it.each<[string, Partial<Answers>, MetroView]>([
  ['all is in order', {}, { step: 'code', png: 'PNG' }],
  ['the service is closed', { queryQrCodeStatus: { ...done } }, { step: 'closed' }],
  ['Alipay is not signed', { getAllPayChannelList: channels(unsigned) }, { step: 'unsigned' }],
  ['there is no Alipay', { getAllPayChannelList: channels() }, { step: 'unknown' }],
  ['there is no code', { getQrCode: refused }, { step: 'failed' }],
  [
    'a fare is owed',
    { getQrCode: refused, getTripRecordList: { ...done, data: [{ state: 2 }, { state: '5' }] } },
    { step: 'unpaid' },
  ],
  ['the network is gone', { getQrCode: refused, getTripRecordList: refused }, { step: 'failed' }],
])('when %s', async (_, changed, view) => {
  const { seen } = visit(changed);
  await settle();
  expect(seen.view).toEqual(view);
  // The toast about the missing Alipay channel is the only message expected in these cases.
  expect(message).toHaveBeenCalledTimes(view.step === 'unknown' ? 1 : 0);
});

it('signs Alipay, makes the first channel the default and gets a code', async () => {
  const heard = jest.fn();
  const subscription = eventBus.addListener('updataSign', heard);
  const { metro, seen, asked } = visit({ getAllPayChannelList: channels(unsigned) });
  // Forgets the calls of the visit itself, so the list below begins with the signing.
  asked.length = 0;
  metro.sign();
  await settle();
  subscription.remove();
  // The channels are read twice: once to find Alipay and its `payWay`, and again after signing to
  // take the `pwId` of the first channel. The second answer still says unsigned here, which does
  // not matter because `makeDefault` looks at the `pwId` alone.
  expect(asked).toEqual([
    'getAllPayChannelList',
    'signPayChannel 102',
    'getAllPayChannelList',
    'setDefaultPayChannel P1',
    'getQrCode',
  ]);
  expect(seen.view.step).toBe('code');
  expect(heard).toHaveBeenCalledTimes(1);
});

// The visit has already drawn 'unsigned'. A refused signing draws it again, a refused default
// draws 'notDefault', and a first channel without `pwId` ends the chain silently, so the earlier
// step remains.
it.each<[string, Partial<Answers>, MetroView['step']]>([
  ['is refused', { signPayChannel: refused }, 'unsigned'],
  ['leaves another default', { setDefaultPayChannel: refused }, 'notDefault'],
  [
    'leaves no channel to be the default',
    { getAllPayChannelList: channels({ ...unsigned, pwId: undefined }) },
    'unsigned',
  ],
])('a signing that %s', async (_, changed, step) => {
  const { metro, seen } = visit({ getAllPayChannelList: channels(unsigned), ...changed });
  metro.sign();
  await settle();
  expect(seen.view.step).toBe(step);
});

// The code is refused, but its handling goes on only after `close`, and `load` looks at the visit
// before it asks for the trips.
it('looks for no debt once the rider has left', async () => {
  const { metro, asked } = visit({ getQrCode: refused });
  metro.close();
  await settle();
  expect(asked.at(-1)).toBe('getQrCode');
});

// Closing guards the answers and not the requests: both later calls still reach the SDK, but
// nothing follows from what it replies.
it('does nothing with an answer that comes after the rider has left', async () => {
  const { metro, seen, asked } = visit({ queryQrCodeStatus: { ...done } });
  metro.close();
  metro.openService();
  metro.begin();
  await settle();
  expect(seen.view.step).toBe('closed');
  expect(asked).toEqual(['queryQrCodeStatus', 'openQrCodeBusiness', 'queryQrCodeStatus']);
});
