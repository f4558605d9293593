import { PHONE_NOT_BOUND, RequestFailure } from '@/api/envelope';
import type { CodeScreen } from '@/codes/CodeScreen';
import { toastUtil } from '@/components/overlay/toast';

import { unpaidRide } from '../shared/unpaidRide';

import type { DrawCode, PartnerCode, PartnerCodes } from './Partner';
import { partnerFeed } from './partnerFeed';

interface Relay {
  load: () => Promise<PartnerCode>;
  /** The refusal of a rider who owes a fare. */
  debt: string;
  /** Colour of the dialog that says so. */
  accent: string;
}

const PERIOD_MS = 60_000;

/** The codes of a city that answers through the gateway: a new one each minute. */
export const relayedCodes =
  ({ load, debt, accent }: Relay) =>
  (screen: CodeScreen, draw: DrawCode): PartnerCodes => {
    const codes = partnerFeed({ load, failed: explain }, screen, draw);

    function explain(failure: unknown): void {
      if (!(failure instanceof RequestFailure)) return;
      const { code } = failure;
      if (code === debt) screen.hinder(unpaidRide({ action: '去补缴', accent }));
      // The one refusal that the request layer leaves for others to tell.
      if (code === PHONE_NOT_BOUND && screen.isInFront()) toastUtil.reason(failure);
    }

    function open(): void {
      codes.load();
      codes.every(PERIOD_MS);
    }

    return { open, close: codes.close, refresh: codes.refresh };
  };
