import { useSyncExternalStore } from 'react';

/** A record that changes, and whoever wants to hear of it. */
export class Observed<State extends object> {
  private readonly listeners = new Set<() => void>();

  constructor(private state: State) {}

  current = (): State => this.state;

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  set(change: Partial<State>): void {
    this.state = { ...this.state, ...change };
    this.listeners.forEach((listener) => listener());
  }
}

/** The record as it is now; the component is drawn anew whenever it changes. */
export const useObserved = <State extends object>({ subscribe, current }: Observed<State>): State =>
  useSyncExternalStore(subscribe, current, current);
