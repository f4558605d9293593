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
  /** When the pay app said that it is paid, or may be. */
  calledPaid?: number;
  /** For so long after `calledPaid` a fare may be listed as unpaid. */
  heldMs?: number;
  /** The server called it unpaid, and the rider went on to pay anew. It may still hear of it. */
  isGivenUp?: true;
  /** The pay app has said no. The server may still call it paid. */
  isRefused?: true;
}

/** For so long a server may hear late of a payment: its "unpaid" doesn't outweigh who has called it paid. */
export const HEARD_MS = 3 * 60_000;

const DAY_MS = 24 * 60 * 60_000;

const isFresh = ({ wentOut }: OpenPayment) => Math.abs(Date.now() - wentOut) < DAY_MS;

const isSame = (one: OpenPayment, other: OpenPayment) =>
  one.bill === other.bill && sameCode(one.number, other.number) && one.wentOut === other.wentOut;

const isUnchanged = (one: OpenPayment, other: OpenPayment) =>
  isSame(one, other) && one.calledPaid === other.calledPaid && one.isGivenUp === other.isGivenUp;

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Each change reads what the one before has written. Says whether what goes was still there: only
 * then does anything come `instead` of it.
 */
function change(
  goes: (payment: OpenPayment) => boolean,
  { come, instead }: { come?: OpenPayment; instead?: OpenPayment } = {},
): Promise<boolean> {
  const changing = lastChange.then(async () => {
    const before = (await store.get('openPayments')) ?? [];
    const others = before.filter((payment) => !goes(payment));
    const wasThere = others.length < before.length;
    const added = come ?? (wasThere ? instead : undefined);
    await store.save('openPayments', [...others.filter(isFresh), ...(added ? [added] : [])]);
    return wasThere;
  });
  lastChange = changing.catch(() => {});
  return changing;
}

/** They outlive their screens, the session and the app. Each rider has their own, for a day. */
export const openPayments = {
  async of(bill: string): Promise<OpenPayment[]> {
    await lastChange;
    const rider = await store.get('userId');
    return ((await store.get('openPayments')) ?? []).filter(
      (payment) => payment.bill === bill && sameCode(payment.rider, rider) && isFresh(payment),
    );
  },

  /** Not once it has been forgotten, or the pay app has spoken of it since. */
  async has(payment: OpenPayment): Promise<boolean> {
    return (await openPayments.of(payment.bill)).some((open) => isUnchanged(open, payment));
  },

  async begin(bill: string, number: Numeric): Promise<OpenPayment> {
    const payment = { bill, number, rider: await store.get('userId'), wentOut: Date.now() };
    // Asking by this number will tell of the given-up one, too.
    const isCovered = (open: OpenPayment) =>
      !!open.isGivenUp && open.bill === bill && sameCode(open.number, number);
    await change(isCovered, { come: payment });
    return payment;
  },

  async callPaid(payment: OpenPayment): Promise<OpenPayment> {
    const called = { ...payment, calledPaid: Date.now() };
    await change((open) => isSame(open, payment), { come: called });
    return called;
  },

  refuse: (payment: OpenPayment): Promise<boolean> =>
    change((open) => isUnchanged(open, payment), { instead: { ...payment, isRefused: true } }),

  /** Says whether it was there, as `has` would. */
  forget: (payment: OpenPayment): Promise<boolean> => change((open) => isUnchanged(open, payment)),

  /** As `forget`, but it is asked about for as long as the others are. */
  giveUp: (payment: OpenPayment): Promise<boolean> =>
    change((open) => isUnchanged(open, payment), { instead: { ...payment, isGivenUp: true } }),
};
