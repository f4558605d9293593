/** What every `addListener` returns: the way to stop listening. */
export interface Subscription {
  remove(): void;
}
