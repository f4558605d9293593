import type { Rider } from './Riders';

interface Order {
  onPaid: () => void;
  payer?: Rider;
}

/** What the payment vendors know of the city's orders, and of the agreements that wait to be signed. */
export class Payments {
  private readonly waiting = new Map<string, Order>();
  private unheard: { onHeard: () => void; payer?: Rider; paidAt: number }[] = [];
  private orders = 0;

  /**
   * Opens an order and gives the id that the rider pays under. The city hears of the payment when it
   * hears of that payer's; without a payer, as for what is only signed, at once.
   */
  open(onPaid: () => void, payer?: Rider): string {
    const id = `order-${++this.orders}`;
    this.waiting.set(id, { onPaid, payer });
    return id;
  }

  /** Whether the order was waiting. Nobody pays twice. */
  settle(id: string, now: number): boolean {
    const order = this.waiting.get(id);
    if (order) this.take(order.onPaid, order.payer, now);
    return this.waiting.delete(id);
  }

  /** The rider has paid. The city goes on as before until it hears of it. */
  take(onHeard: () => void, payer: Rider | undefined, now: number): void {
    this.unheard.push({ onHeard, payer, paidAt: now });
    this.hear(now);
  }

  /** Tells the city of the payments that it should have heard of by now. */
  hear(now: number): void {
    const isDue = ({ payer, paidAt }: { payer?: Rider; paidAt: number }) =>
      now >= paidAt + (payer?.paymentsHeardAfterMs ?? 0);
    const due = this.unheard.filter(isDue);
    this.unheard = this.unheard.filter((payment) => !due.includes(payment));
    for (const { onHeard } of due) onHeard();
  }
}
