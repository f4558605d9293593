/*
 * Keeps a set of listeners for each name and hands out a subscription that removes one again.
 */
import type { Subscription } from './subscription';

type Listener = (payload: unknown) => void;

/** Calls the listeners of a name at once, in the order in which they were added. */
export class Emitter {
  private readonly listeners = new Map<string, Set<{ call: Listener }>>();

  emit(name: string, payload?: unknown): void {
    // Walks a copy, so listeners added or removed during a call change only later emits.
    for (const listener of [...(this.listeners.get(name) ?? [])]) {
      try {
        listener.call(payload);
      } catch (error) {
        console.error(`A listener of "${name}" failed`, error);
      }
    }
  }

  addListener(name: string, call: Listener): Subscription {
    // A new object each time lets the same function be added twice and removed singly.
    const listener = { call };
    const all = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, all.add(listener));
    return { remove: () => all.delete(listener) };
  }

  listenerCount(): number {
    return [...this.listeners.values()].reduce((sum, all) => sum + all.size, 0);
  }
}
