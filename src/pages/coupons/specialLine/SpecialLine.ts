/*
 * Holds what one line screen shows: the direction's detail, the rider's coupon state and a way to
 * post to the map. load() asks for the detail first, since the coupon question needs its
 * timesTypeNo and the route question its map ids. The map page may be ready before or after that
 * answer, so both load() and mapLoaded() end in drawMap(), which does nothing until it has a post
 * function and a route id. A switch of direction outdates the questions still open, so that a late
 * answer doesn't land on the other direction.
 */
import { dataOf, successOf, wasRefused } from '@/api/answers';
import { getLinePointInfoByLineId } from '@/api/lineData';
import { sameCode } from '@/api/numeric';
import {
  buyTicketOrderIsFreeV2,
  getPremiumLineInfo,
  queryTicketOrderIsFreeState,
} from '@/api/tickets';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import type { AiBusMapCommand } from '@/maps/AiBusMapV2';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import {
  baseDetail,
  couponButtons,
  formatDetail,
  FreeCoupon,
  type SpecialLineDetail,
} from './specialLineDetail';
import { mapCommands, routeQuestion } from './lineOnMap';
import { Way, type SpecialLineParams } from './specialLineItems';

/** A map page that has just loaded gets this long before it is drawn on. */
const MAP_PAUSE_MS = 300;

/** One special line on its screen: the direction shown, its route, and the rider's free coupon. */
export class SpecialLine {
  readonly view: Observed<{ detail: SpecialLineDetail; couponFreeState: number }>;
  /**
   * One for each kind of question, so that asking again for the coupon doesn't outdate a route
   * that is still on its way.
   */
  private readonly directions = new Latest();
  private readonly couponStates = new Latest();
  private readonly routes = new Latest();
  /** Whether the direction that is shown now still is. */
  private isShown = this.directions.begin();
  /**
   * Unset until mapLoaded(); drawMap() asks nothing while it is.
   */
  private postToMap?: (command: AiBusMapCommand) => void;

  constructor(
    private readonly screen: ScreenLife,
    private readonly params: SpecialLineParams = {},
  ) {
    const couponFreeState: number = FreeCoupon.unknown;
    this.view = new Observed({ detail: baseDetail(params), couponFreeState });
  }

  private get detail(): SpecialLineDetail {
    return this.view.current().detail;
  }

  async load(): Promise<void> {
    // Taken before the wait, because switchDirection() replaces both while the answer is on its
    // way.
    const { isShown, detail: shown } = this;
    if (!shown.routeNo) return;
    // An empty status gives 0 and a text that is no number gives NaN; both fall back to 1, the way
    // up.
    const lineStatus = Number(shown.lineStatus) || Way.up;
    const asking = successOf(getPremiumLineInfo({ lineNo: shown.routeNo, lineStatus }));
    const answer = await this.screen.whileOpen(asking);
    if (!answer?.data || !isShown()) return;
    this.view.set({ detail: formatDetail(answer.data, lineStatus, shown) });
    // Only after the detail is set, as both read their ids from this.detail.
    await Promise.all([this.queryCouponState(), this.drawMap()]);
  }

  async mapLoaded(post: (command: AiBusMapCommand) => void): Promise<void> {
    this.postToMap = post;
    await this.screen.wait(MAP_PAUSE_MS);
    await this.drawMap();
  }

  switchDirection = async (): Promise<void> => {
    const isUp = sameCode(this.detail.lineStatus, Way.up);
    const target = isUp ? this.params.downLine : this.params.upLine;
    if (!target) return toastUtil.message(isUp ? '暂无下行线路' : '暂无上行线路');
    this.isShown = this.directions.begin();
    // queryCouponState() doesn't look at isShown, so its open question has to be outdated here.
    this.couponStates.cancel();
    this.view.set({ detail: baseDetail(target, this.detail), couponFreeState: FreeCoupon.unknown });
    // The route ids carried over above let the map be drawn without waiting for load(), which
    // draws it again with the ids it gets.
    await this.screen.withProgress('', Promise.all([this.drawMap(), this.load()]));
  };

  takeCoupon = async (): Promise<void> => {
    if (!this.detail.timesTypeNo) return toastUtil.message('线路信息加载中，请稍后重试');
    await this.screen.withProgress('领取中', this.take(this.detail.timesTypeNo));
  };

  ride = (): void => {
    const { detail, couponFreeState } = this.view.current();
    if (!couponButtons(couponFreeState).mayRide) {
      // What has failed to load would leave no coupon to be taken.
      if (couponFreeState === FreeCoupon.unknown) void this.load();
      return toastUtil.message('请先领取免费乘车券');
    }
    const params = { ticketTypeNo: detail.timesTypeNo };
    routerHelper.navigate({ name: 'SpecialLineElectronicTicket', params });
  };

  private async take(ticketTypeNo: string): Promise<void> {
    const userNo = await store.get('userId');
    const taking = dataOf(buyTicketOrderIsFreeV2({ ticketTypeNo, payType: '8', userNo }));
    try {
      await this.screen.whileOpen(taking);
      toastUtil.success('领取成功');
      // The rider can ride on it even where the question below fails.
      this.view.set({ couponFreeState: FreeCoupon.unused });
    } catch (failure) {
      // A refusal is a clear answer: the state shown stays, and the question below is skipped.
      if (wasRefused(failure)) return;
      // Without an answer the coupon may have been taken: none is asked for until that is known.
      this.view.set({ couponFreeState: FreeCoupon.unknown });
    }
    await this.queryCouponState();
  }

  private async queryCouponState(): Promise<void> {
    const ticketTypeNo = this.detail.timesTypeNo;
    if (!ticketTypeNo) return;
    // Begun before the waits, so the order of the calls decides which answer counts, not the order
    // in which answers arrive.
    const isCurrent = this.couponStates.begin();
    const userNo = await store.get('userId');
    const asking = successOf(queryTicketOrderIsFreeState({ ticketTypeNo, userNo }));
    const answer = await this.screen.whileOpen(asking);
    if (!answer || !isCurrent()) return;
    // As a number, null and the empty text would read as "taken".
    const state = answer.data?.buyTicketOrderIsFreeState ?? '';
    this.view.set({ couponFreeState: state === '' ? FreeCoupon.unknown : Number(state) });
  }

  private async drawMap(): Promise<void> {
    const { isShown, postToMap } = this;
    const question = routeQuestion(this.detail);
    if (!postToMap || !question) return;
    const isCurrent = this.routes.begin();
    const answer = await this.screen.whileOpen(successOf(getLinePointInfoByLineId(question)));
    // Both checks are needed. A switch to a direction without a route id returns before begin(),
    // so only isShown() stops the old route; a second drawing of the same direction is told apart
    // only by isCurrent().
    if (answer?.data && isShown() && isCurrent()) mapCommands(answer.data).forEach(postToMap);
  }
}
