/** What the payment vendors know of the city's orders, and of the agreements that wait to be signed. */
export class Payments {
  private readonly waiting = new Map<string, () => void>();
  private orders = 0;

  /** Opens an order and gives the id that the rider pays under. */
  open(onPaid: () => void): string {
    const id = `order-${++this.orders}`;
    this.waiting.set(id, onPaid);
    return id;
  }

  /** Whether the order was waiting. Nobody pays twice. */
  settle(id: string): boolean {
    this.waiting.get(id)?.();
    return this.waiting.delete(id);
  }
}
