/*
 * Answers the requests under `/charter/`. `open` gathers the fields and the stored customers into
 * a call, unpaid orders that ran out of time are cancelled, and then the path picks a payment text
 * or an operation. The customers and the id counter are kept per `riders` object, so they last
 * from one request to the next.
 */
import { json, plainFields, text, type Answer, type Request } from '../exchange';
import { kept } from '../kept';
import { Refusal } from '../refusal';
import { COMMUTER_ID, DEBTOR_ID } from '../Riders';
import type { World } from '../service';

import type { CharterCall } from './CharterCall';
import { newCustomer, regularCustomer, type Customer } from './Customer';
import { listings } from './listings';
import { expireUnpaid, orders, paymentTexts } from './orders';

/** Riders who have chartered a bus before. */
const REGULARS = [COMMUTER_ID, DEBTOR_ID];
const ID_FIELDS = ['userid', 'userId', 'user_id', 'relation_id', 'obj[user_id]'];

const operations = { ...listings, ...orders };
const stateOf = kept(() => ({ customers: new Map<string, Customer>(), lastId: 10_000 }));

function open(request: Request, { riders, payments, now }: World): CharterCall {
  const state = stateOf(riders);
  const { customers } = state;
  // The regulars are made on the first request, so their trips are dated from that moment and do
  // not move with later ones.
  if (customers.size === 0) {
    REGULARS.map(riders.byId).forEach((rider, place) => {
      if (rider) customers.set(String(rider.id), regularCustomer(rider, now, place));
    });
  }
  const fields = plainFields(request);
  const id = ID_FIELDS.map((name) => fields[name]).find(Boolean);
  return {
    fields,
    // A getter, so that operations open to anyone, such as the price lists, work without an id.
    // The first read for a new id also stores an empty customer.
    get customer() {
      if (!id) throw new Refusal('500', '缺少用户');
      if (!customers.has(id)) customers.set(id, newCustomer(riders.byId(id)));
      return customers.get(id)!;
    },
    everyone: [...customers.values()],
    payments,
    now,
    newId: () => ++state.lastId,
  };
}

/** The operator's second server: no envelope and no session, only a rider's id among the fields. */
export function charterServer(request: Request, world: World): Answer {
  const path = request.path.replace('/charter/', '');
  const call = open(request, world);
  // This must run before the path is handled, or an order past its limit could still be given a
  // payment text.
  expireUnpaid(call);
  // These are answered as bare text, so they are looked up before the operations, which answer in
  // JSON.
  const paymentText = paymentTexts[path];
  if (paymentText) return text(paymentText(call), 'text/plain');
  const operation = operations[path];
  if (!operation) return { ...text('Not Found'), status: 404 };
  try {
    // The operation's result is spread last, so its own `msg` replaces the default one.
    return json({ code: 200, msg: '操作成功', ...operation(call) });
  } catch (error) {
    // Only a refusal becomes an answer with a code; any other error goes on to the caller.
    if (!(error instanceof Refusal)) throw error;
    return json({ code: error.code, msg: error.message });
  }
}
