import {
  getAdvDetail,
  getAppActivityPage,
  type ActivityAdv,
  type ActivityCouponCard,
} from '@/api/coupons';
import { dataOr, successOf } from '@/api/endpoint';
import type { ResponseEnvelope } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import type { ReadNumbers } from './advertRules';

export interface ActivityView {
  detail?: ActivityAdv;
  cards: ActivityCouponCard[];
}

export type Grab = (ids: { issueAppId: Numeric; advId: Numeric }) => Promise<ResponseEnvelope>;

/** Only the first page is ever shown. */
const FIRST_PAGE = { current: 1, size: 20 };

/** An advert that hands out coupons: its detail, then its cards. */
export class Activity {
  readonly view: Observed<ActivityView>;
  private readonly details = new Latest();
  private readonly cards = new Latest();
  private readonly grabbing = new Set<Numeric>();

  constructor(
    private readonly readNumbers: ReadNumbers,
    known: ActivityView = { cards: [] },
  ) {
    this.view = new Observed(known);
  }

  /** A detail that fails leaves the page as it was. */
  async load(advId: Numeric | undefined): Promise<void> {
    if (advId == null) return;
    const counts = this.details.begin();
    const detail = await dataOr<ActivityAdv | undefined>(getAdvDetail({ advId }), undefined);
    if (!detail || !counts()) return;
    this.view.set({ detail });
    await this.loadCards();
  }

  /** Cards that fail leave none. */
  async loadCards(): Promise<void> {
    const counts = this.cards.begin();
    const modelData = this.view.current().detail?.modelData;
    const activityNos = modelData && this.readNumbers(String(modelData));
    const page = activityNos
      ? await dataOr(getAppActivityPage({ activityNos, page: FIRST_PAGE }), {})
      : {};
    if (counts()) this.view.set({ cards: page.records ?? [] });
  }

  /** Whether the rider has got the coupon, and is still there to be told. */
  async grab({ issueAppId }: ActivityCouponCard, send: Grab): Promise<boolean> {
    const advId = this.view.current().detail?.advId;
    if (advId == null || this.grabbing.has(issueAppId)) return false;
    this.grabbing.add(issueAppId);
    const answer = await successOf(send({ issueAppId, advId }));
    this.grabbing.delete(issueAppId);
    return !!answer && this.details.isOpen();
  }

  close(): void {
    this.details.close();
    this.cards.close();
  }
}
