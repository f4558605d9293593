/*
 * Runs ticketCodes against a test gateway under fake timers, merging each drawn change into `view`
 * as a screen would. Answers are queued before the step that asks for them, because opening sends
 * its first request at once. Time moves only through `settle`, so every request and code change
 * falls at a known moment.
 */
import { store } from '@/app/store';
import { CodeScreen } from '@/codes/CodeScreen';
import { currentLayers } from '@/components/overlay/layers';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { nothingYet, ticketCodes, type TicketView } from './ticketCodes';

const ACCOUNTS = '/ewm-ticket/code/getTicketAccount';
const CHANGE = '/ewm-ticket/code/editTicketChannel';
const CARD_CODES = '/ewm-card/user-account/v1/get-times-ticket-qrcode';
const TICKET_CODES = '/ewm-ticket/code/get-times-ticket-qrcode';
/**
 * Has to equal the period in ticketCodes, as the request counts below depend on it.
 */
const PERIOD = 10_000;

const codes = (...texts: string[]) => ({ data: texts.map((qrcode) => ({ qrcode })) });
const onChoose = jest.fn();

let gateway: Gateway;
let screen: CodeScreen;
let tickets: ReturnType<typeof ticketCodes>;
let view: TicketView;

/**
 * Even with 0 ms this lets waiting promises run, so answers without a delay arrive.
 */
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const asked = () =>
  gateway.requests.map(({ path }) => path).filter((path) => !path.includes('aba'));

async function open(cardNo?: string) {
  tickets = ticketCodes(screen, (change) => (view = { ...view, ...change }), { cardNo, onChoose });
  tickets.open();
  await settle();
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
  view = nothingYet;
  screen = new CodeScreen();
  screen.enter();
});

afterEach(() => {
  tickets.close();
  screen.leave();
  jest.useRealTimers();
});

// Two answers cover three showings: 01 on opening, 02 after 10 s and 03 after 20 s.
test('the codes of the default ticket change every ten seconds', async () => {
  gateway.next(CARD_CODES, codes('01', '02'), codes('03'));
  await open();
  const shown = [view.code?.qrcode];
  for (let period = 0; period < 2; period++) {
    await settle(PERIOD);
    shown.push(view.code?.qrcode);
  }
  expect(shown).toEqual(['01', '02', '03']);
  expect(asked()).toEqual([ACCOUNTS, CARD_CODES, CARD_CODES]);
});

// The change must come before the account list, since the list's entry with sort 0 decides whose
// codes are loaded.
test('the ticket that the page was opened for becomes the default first', async () => {
  await open('T2');
  expect(asked()).toEqual([CHANGE, ACCOUNTS, TICKET_CODES]);
  expect(gateway.requests[0]?.data).toEqual({ cardNo: 'T2', sort: 0, terminalId: 1 });
  expect(view.account?.accountNo).toBe('T2');
});

// The last number counts code requests over 30 s. Without a default account the feed never starts,
// a refusal stops the timer after 1, and a plain failure is retried each period: 1 + 3 = 4.
test.each([
  [
    'no default account',
    ACCOUNTS,
    { data: { listAccount: [{ accountNo: 'T1', sort: '' }] } },
    'noTicket',
    0,
  ],
  // Asked for again, it would be refused again, and the rider told each time.
  ['a used-up ticket', CARD_CODES, { code: '3202', message: '次数已用完' }, 'noTicket', 1],
  ['a failure', CARD_CODES, { code: '500', message: '系统繁忙' }, 'failed', 4],
])('%s', async (_, path, answer, trouble, requests) => {
  gateway.always(path, answer);
  await open();
  await settle(3 * PERIOD);
  expect(view.trouble).toBe(trouble);
  expect(asked().filter((one) => one === CARD_CODES)).toHaveLength(requests);
});

// With no account yet, a refresh starts over and clears the trouble before its first wait, hence
// the check ahead of `settle`. A dropped connection is no refusal, so the wish for T2 survives.
test.each([CHANGE, ACCOUNTS])(
  'a failure of %s says so, and the rider can try again',
  async (path) => {
    gateway.next(path, { dropped: true });
    await open('T2');
    expect(view.trouble).toBe('failed');
    tickets.refresh();
    expect(view.trouble).toBeUndefined();
    await settle();
    expect(view.account?.accountNo).toBe('T2');
    expect(view.code).toBeDefined();
  },
);

// Here the refusal drops the wish, so the second try skips the change and takes the default, T1.
test('a ticket that the server refuses bars no other', async () => {
  gateway.next(CHANGE, { code: '5001', message: '该票已停用' });
  await open('T2');
  expect(view).toMatchObject({ trouble: 'failed', accounts: [] });
  tickets.refresh();
  await settle();
  expect(view).toMatchObject({ account: { accountNo: 'T1' }, trouble: undefined });
  expect(view.code).toBeDefined();
});

// A failure draws only the trouble and leaves `code` alone.
test('a failure leaves the code that is held', async () => {
  gateway.next(CARD_CODES, codes('01'), { dropped: true });
  await open();
  tickets.refresh();
  await settle();
  expect(view).toMatchObject({ code: { qrcode: '01' }, trouble: 'failed' });
});

// Choosing an account with another number clears the inspection at once, before the server has
// confirmed the change.
test('a card that is due for its inspection says so until another ticket is chosen', async () => {
  gateway.next(TICKET_CODES, { code: '3210', message: '请先年检' });
  await open('T2');
  expect(view.inspection).toBe('请先年检');
  expect(await store.get('oldmanCardNo')).toBe('T2');

  await tickets.choose(view.accounts[0]!);
  await settle();
  expect(view).toMatchObject({ account: { accountNo: 'T1' }, inspection: undefined });
  expect(view.code).toBeDefined();
  expect(onChoose).toHaveBeenCalledTimes(1);
});

// The dialog is dismissed only after a successful change. The code 01 takes 500 ms and belongs to
// the former account, so it must not be drawn once T2 is taken.
test('the choice stays open when it could not be saved, and no old code shows', async () => {
  await open();
  tickets.offerAccounts();
  gateway.next(CHANGE, { code: '500', message: '系统繁忙' });
  gateway.next(CARD_CODES, { ...codes('01'), delay: 500 });
  tickets.refresh();
  tickets.refresh();
  tickets.refresh();
  void tickets.choose(view.accounts[1]!);
  await settle(1000);
  expect(currentLayers().flatMap(({ label }) => label ?? [])).toEqual(['票夹类型']);
  expect(view).toMatchObject({ account: { accountNo: 'T2' }, code: undefined, trouble: 'failed' });
});

// Closing while the account list is still on its way makes that answer stale, so neither the code
// request nor the timer starts.
test('nothing is asked once the rider has left', async () => {
  gateway.next(ACCOUNTS, { delay: 1000 });
  await open();
  tickets.close();
  await settle(5 * PERIOD);
  expect(asked()).toEqual([ACCOUNTS]);
});
