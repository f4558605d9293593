/*
 * Holds the state of the order form: the draft, its price and the way to submit it. Pickers on
 * other screens report over the event bus, and their handlers merge the choice into the draft,
 * many of them asking for the price anew. Changes of the trip are sent out on the same bus.
 * Submitting checks the draft, places the order and then moves on to its details.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import type { CharterCoupon, CharterTrip } from '@/api/charterRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { useScreenLife } from '@/app/useScreenLife';
import { useExtra } from '@/components/loaded/useExtra';

import { alertOf } from '../parts/alertOf';
import { tellFailure } from '../server/answers';
import { useChange } from '../server/useChange';

import { askPrice, placeOnce } from './orderCalls';
import { complaintOf, newDraft, type Hire, type OrderDraft } from './orderDraft';
import { withPlace } from './waypoints';

/** The `searchType`s of the trip's two ends. */
export const START = 0;
export const END = 1;

/** The draft, which the screens above the form fill in by events, with its price. */
export function useOrderForm({ car, baocheType }: Hire, firstTrip: CharterTrip) {
  const [draft, setDraft] = useState(() => newDraft(firstTrip));
  // Merges into the state that React passes in, so two changes before the next render don't undo
  // each other.
  const set = (change: Partial<OrderDraft>) => setDraft((old) => ({ ...old, ...change }));
  const setTrip = (change: Partial<CharterTrip>) =>
    setDraft((old) => ({ ...old, trip: { ...old.trip, ...change } }));
  // Runs for the first trip and whenever `setTrip` makes a new one. `set` keeps the trip object
  // when other fields change, so a new coupon sends nothing here.
  useEffect(() => eventBus.emit('dzTrip', draft.trip), [draft.trip]);

  // A ref, because a handler asks for the price before the next render, when `draft` still has the
  // old coupon.
  const newestCoupon = useRef<CharterCoupon>(undefined);
  const [computed, askAgain] = useExtra<Numeric | undefined>(
    useCallback(() => askPrice({ car, baocheType }, newestCoupon.current), [car, baocheType]),
    undefined,
    tellFailure,
  );

  // Ends and waypoints share this event. Waypoint ids are -1 or times in milliseconds, so they
  // don't meet 0 or 1.
  useEvent('dzOrder', ({ searchType, address }) => {
    if (sameCode(searchType, START)) setTrip({ startAddress: address });
    else if (sameCode(searchType, END)) setTrip({ endAddress: address });
    else return set({ waypoints: withPlace(draft.waypoints, searchType, address) });
    void askAgain();
  });
  useEvent('dzPassenger', ({ passenger }) => {
    set({ passenger });
    void askAgain();
  });
  useEvent('dzCoupon', ({ coupon }) => {
    set({ coupon });
    // Has to come before `askAgain`, which reads the ref.
    newestCoupon.current = coupon;
    void askAgain();
  });
  useEvent('dzInvoice', ({ invoice }) => set({ invoice }));

  // While there is no computed price, or it is 0, the car's own `discount` is shown; 760 is passed
  // on as it is.
  const price = Number(computed) ? computed : car.discount;
  return { draft, set, setTrip, price, submit: useSubmit({ car, baocheType }, draft) };
}

function useSubmit(hire: Hire, draft: OrderDraft) {
  const screen = useScreenLife();
  const change = useChange();
  /** The form can still be tapped while it slides away. */
  const isPlaced = useRef(false);

  return () => {
    // Set only in `goOn`, so after a failed attempt the rider can submit again.
    if (isPlaced.current) return;
    const complaint = complaintOf(draft);
    if (complaint) return void screen.ask(alertOf(complaint));
    return change('order', () => placeOnce(screen, hire, draft), {
      goOn(oid) {
        isPlaced.current = true;
        // Not `replace`: the rider may have opened a picker over the form meanwhile.
        routerHelper.substitute('DZOrder', { name: 'DZOrderDetail', params: { oid } });
      },
    });
  };
}
