import type { ScreenLife } from '@/app/ScreenLife';

/** Services need a while to book a payment. */
export const SETTLE_MS = 5000;

/** What a payment can do with the list on view. */
export interface Rides {
  reload(): Promise<void>;
  /** One reload for all who ask: when the last of them has had time to settle. */
  reloadSettled(): Promise<void>;
}

/** How an unpaid ride is paid. */
export interface Repayment {
  /** Names what it pays: one ride, or all unpaid rides of a card or a city. */
  debt: string;
  /** Colour of the question's title. */
  accent?: string;
  /** Ends when it has failed, or when the list shows what came of it. */
  pay(screen: ScreenLife, rides: Rides): Promise<void>;
}
