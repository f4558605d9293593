import { sameCode, type Numeric } from '@/api/numeric';

import { store } from '../store';

/** A payment that a pay app was handed, until it is known what became of it. */
export interface OpenPayment {
  bill: string;
  rider: Numeric | null;
  /** By which the server knows it. */
  number: Numeric;
  /** Milliseconds since the epoch, as below. */
  wentOut: number;
  /**
   * `refused`: the pay app has said no. The server may still call it paid.
   * `calledPaid`: the pay app has said that it is paid, or may be.
   * `givenUp`: the server called it unpaid, and the rider went on to pay anew. It may still hear of it.
   */
  state: 'out' | 'refused' | 'calledPaid' | 'givenUp';
  /** When it went out or, later, was called paid. */
  since: number;
  /** For so long after `since` a fare may be listed as unpaid. */
  heldMs?: number;
}

/** For so long a server may hear late of a payment: its "unpaid" doesn't outweigh who has called it paid. */
export const HEARD_MS = 3 * 60_000;

const DAY_MS = 24 * 60 * 60_000;

const isFresh = ({ wentOut }: OpenPayment) => Math.abs(Date.now() - wentOut) < DAY_MS;

/** The clock has been set back since. */
const isAhead = ({ since }: OpenPayment) => since > Date.now();

const isSame = (payment: OpenPayment) => (open: OpenPayment) =>
  open.bill === payment.bill &&
  sameCode(open.number, payment.number) &&
  open.wentOut === payment.wentOut;

/** Whoever waits for the server's word does so after the pay app's no, too. */
const isUnchanged = (payment: OpenPayment) => (open: OpenPayment) =>
  isSame(payment)(open) && (open.state === payment.state || open.state === 'refused');

let lastChange: Promise<unknown> = Promise.resolve();

/** Each change reads what the one before has written. Says whether any was `meant`: those go, or `turn`. */
function change(
  meant: (open: OpenPayment) => boolean,
  { turn, come = [] }: { turn?: Partial<OpenPayment>; come?: OpenPayment[] } = {},
): Promise<boolean> {
  const changing = lastChange.then(async () => {
    const before = (await store.get('openPayments')) ?? [];
    const after = before.flatMap((open) => {
      if (meant(open)) return turn ? { ...open, ...turn } : [];
      return isFresh(open) ? open : [];
    });
    await store.save('openPayments', [...after, ...come]);
    return before.some(meant);
  });
  lastChange = changing.catch(() => {});
  return changing;
}

/** They outlive their screens, the session and the app. Each rider has their own, for a day. */
export const openPayments = {
  async of(bill: string): Promise<OpenPayment[]> {
    await lastChange;
    const rider = await store.get('userId');
    const payments = ((await store.get('openPayments')) ?? []).filter(
      (payment) => payment.bill === bill && sameCode(payment.rider, rider) && isFresh(payment),
    );
    if (!payments.some(isAhead)) return payments;
    // Nobody knows how much of the wait is over: it begins anew.
    await change(isAhead, { turn: { since: Date.now() } });
    return openPayments.of(bill);
  },

  /** Not once it has been forgotten, called paid or given up since. */
  async has(payment: OpenPayment): Promise<boolean> {
    return (await openPayments.of(payment.bill)).some(isUnchanged(payment));
  },

  async begin(bill: string, number: Numeric): Promise<OpenPayment> {
    const rider = await store.get('userId');
    const now = Date.now();
    const payment: OpenPayment = { bill, number, rider, wentOut: now, state: 'out', since: now };
    // Asking by this number will tell of the given-up one, too.
    const isCovered = (open: OpenPayment) =>
      open.state === 'givenUp' && open.bill === bill && sameCode(open.number, number);
    await change(isCovered, { come: [payment] });
    return payment;
  },

  async callPaid(payment: OpenPayment): Promise<OpenPayment> {
    const called: OpenPayment = { ...payment, state: 'calledPaid', since: Date.now() };
    await change(isSame(payment), { come: [called] });
    return called;
  },

  refuse: (payment: OpenPayment) => change(isUnchanged(payment), { turn: { state: 'refused' } }),

  /** Says whether it was there, as `has` would. */
  forget: (payment: OpenPayment) => change(isUnchanged(payment)),

  /** As `forget`, but it is asked about for as long as the others are. */
  giveUp: (payment: OpenPayment) => change(isUnchanged(payment), { turn: { state: 'givenUp' } }),
};
