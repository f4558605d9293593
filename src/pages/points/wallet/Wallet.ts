/*
 * Gathers money, points, counts, goods, sign-ins and mission groups from separate server calls
 * into one observed state. Callers enter by `refresh`, `retry`, `reload` or a single loader. The
 * loaders go through `load`, which checks the session, drops overtaken answers and merges a
 * partial change. The groups' answer moves `tasks` to `loaded` and then sets off the day task's
 * status. The owner has to call `followSession` when the session may have changed, and `close` at
 * the end, as timers and loads outlive a render.
 */
import { queryAdvertByLocationWalletPage } from '@/api/adverts';
import { listIn, successOf } from '@/api/answers';
import { balanceIn } from '@/api/askBalance';
import { balanceQuery } from '@/api/card';
import { getUserCouponCountWalletPage } from '@/api/coupons';
import type { ResponseEnvelope } from '@/api/envelope';
import type { MallGoods } from '@/api/mallRecords';
import type { UserGroupStatus } from '@/api/missionRecords';
import { getUserGpMissionStatusWalletPage, misHomeShowListWalletPage } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import {
  getListsignstatusWalletPage,
  getmypointsWalletPage,
  recommendListWalletPage,
} from '@/api/points';
import { getTimesTicketCountForTravel } from '@/api/tickets';
import { placementId, placementIds } from '@/app/adverts/placement';
import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';
import type { LoadState } from '@/components/loaded/useLoad';
import { groupByCode, type Group } from '@/missions/groups';
import { AdvertisingSpaceID } from '@/utils/enums';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

/**
 * The sign-in group has code 0, so a group code must be compared with null and not tested for
 * truth.
 */
export const GroupCode = { signIn: 0, mallRules: 38, dayTask: 39, goddessDay: 74 } as const;

export interface WalletState {
  // These four are missing until the server has told them.
  /** Yuan. */
  money?: Numeric;
  myPoints?: number;
  couponCount?: number;
  ticketCount?: number;
  /** The sign-ins of this round, the newest first. */
  signIns: LoadState<{ signTime: string }[]>;
  signInGroup: Group;
  dayTask: Group;
  dayTaskStatus?: UserGroupStatus;
  goddessDay: Group;
  goods: MallGoods[];
  /** Of the day task's video on this phone; without it there is no day task. */
  videoPlacement?: string;
  /** `guest`: the session has ended while the tab was open. */
  tasks: 'loading' | 'loaded' | 'failed' | 'guest';
}

/**
 * The undefined keys are spelled out because `forgetRider` merges this over the old state, where a
 * key left out would keep its old value.
 */
const START: WalletState = {
  ...{ money: undefined, myPoints: undefined, couponCount: undefined, ticketCount: undefined },
  ...{ signInGroup: {}, dayTask: {}, dayTaskStatus: undefined, goddessDay: {}, goods: [] },
  signIns: { state: 'loading' },
  tasks: 'loading',
};

/** Switches to the tab within this time load once. */
const BLOCK_MS = 1000;
const WATCHDOG_MS = 10_000;

type Change = Partial<WalletState>;

/** What the "vuv" tab shows. Each call sets its own value; one that fails leaves the last. */
export class Wallet extends Observed<WalletState> {
  private readonly loads = new Map<string, Latest>();
  private isClosed = false;
  private block?: ReturnType<typeof setTimeout>;
  private watchdog?: ReturnType<typeof setTimeout>;

  constructor() {
    super(START);
  }

  /** The rider has come to the tab. */
  refresh(): void {
    // The timer's handle is the flag: while it is set, a further switch to the tab does nothing.
    if (this.block) return;
    this.block = setTimeout(() => (this.block = undefined), BLOCK_MS);
    // An empty group has no name, which takes the sign-in card off the page until the groups have
    // answered. `retry` leaves the card standing.
    this.set({ tasks: 'loading', signInGroup: {} });
    void this.reloadAll();
  }

  /** After a failure. */
  retry = (): void => {
    // Without this, the timer of an earlier retry could cut the new one short.
    clearTimeout(this.watchdog);
    this.watchdog = setTimeout(() => {
      // Success does not stop the timer, so it checks that the tasks still load. The requests are
      // not cancelled either: a late answer can still turn `failed` into `loaded`.
      if (this.current().tasks === 'loading') this.set({ tasks: 'failed' });
    }, WATCHDOG_MS);
    this.set({ tasks: 'loading' });
    void this.reloadAll();
  };

  /**
   * An arrow property keeps its `this` when taken off the object, as `useSignIn` does with this
   * one and `loadSignIns`.
   */
  reloadAll = async (): Promise<void> =>
    void (await Promise.all([this.loadBalance(), this.reload()]));

  /** All but the balance. */
  async reload(): Promise<void> {
    // Without a session nothing below is asked. `reloadAll` starts the balance beside this, and
    // `load` makes the same check for it.
    if (!(await isUserLogin())) return this.forgetRider();
    await Promise.all([this.loadGoods(), this.loadCounts(), this.loadSignIns(), this.loadGroups()]);
  }

  /**
   * An answer without data counts as 0, while a failed call leaves the old count, as no `fail` is
   * passed.
   */
  async loadCounts(): Promise<void> {
    const askCoupons = () => getUserCouponCountWalletPage({ couponStatus: 1 });
    await Promise.all([
      this.load('coupons', askCoupons, (count) => ({ couponCount: count ?? 0 })),
      this.load('points', getmypointsWalletPage, (data) => ({ myPoints: data?.balance ?? 0 })),
      this.load('tickets', getTimesTicketCountForTravel, (data) => ({
        ticketCount: data?.ticketSum ?? 0,
      })),
    ]);
  }

  loadGoods = () =>
    this.load('goods', recommendListWalletPage, (goods) => ({ goods: listIn(goods) }));

  loadBalance = () =>
    this.load('balance', balanceQuery, (answer) => {
      // An answer without a readable balance gives an empty change, so the last amount stays.
      const money = balanceIn(answer);
      return money === undefined ? {} : { money };
    });

  /**
   * A failure shows only while there is no list yet; a list once loaded stays, and with it the
   * days to sign.
   */
  loadSignIns = () =>
    this.load(
      'signIns',
      getListsignstatusWalletPage,
      (list) => ({ signIns: { state: 'there', value: listIn(list) } }),
      () => (this.current().signIns.state === 'there' ? {} : { signIns: { state: 'failed' } }),
    );

  /**
   * Empty data becomes `{}` and not undefined, so the page can tell a rider without a status from
   * one whose status has not come yet.
   */
  loadDayTask = () =>
    this.load(
      'dayTask',
      () => getUserGpMissionStatusWalletPage({ missionGroupCode: GroupCode.dayTask }),
      (status) => ({ dayTaskStatus: status ?? {} }),
    );

  loadVideo = () =>
    this.load(
      'video',
      async () => {
        const userNo = (await store.get('userId')) ?? undefined;
        return queryAdvertByLocationWalletPage({
          locationId: AdvertisingSpaceID.cxbReward,
          userNo,
        });
      },
      (record) => {
        const advert = sameCode(record?.contentType, 2) ? record?.advertGroupVos?.[0] : undefined;
        // The key is set in either case, so an answer without a placement clears an earlier one.
        return { videoPlacement: placementId(placementIds(advert)) || undefined };
      },
    );

  /** Nothing of a rider who has left stays on view, or comes later. */
  async followSession(): Promise<void> {
    // A live session matters only after `guest`; the return then goes through `refresh` and its
    // block.
    if (!(await isUserLogin())) this.forgetRider();
    else if (this.current().tasks === 'guest') this.refresh();
  }

  close(): void {
    // Clearing the timers would not stop a load that is under way, so `load` tests this flag after
    // its awaits.
    this.isClosed = true;
    clearTimeout(this.block);
    clearTimeout(this.watchdog);
  }

  /**
   * A cancelled load fails its `isCurrent` check, so a late answer cannot put the former rider's
   * values back.
   */
  private forgetRider(): void {
    this.loads.forEach((load) => load.cancel());
    this.set({ ...START, tasks: 'guest' });
  }

  private async loadGroups(): Promise<void> {
    const hasAnswered = await this.load(
      'groups',
      () => misHomeShowListWalletPage(1),
      (list) => ({
        tasks: 'loaded',
        ...(Array.isArray(list) && {
          signInGroup: groupByCode(list, GroupCode.signIn),
          dayTask: groupByCode(list, GroupCode.dayTask),
          goddessDay: groupByCode(list, GroupCode.goddessDay),
        }),
      }),
      () => ({ tasks: 'failed' }),
    );
    // An overtaken load gives false, so only the newest asks for the day task. An answer that is
    // no list still counts as loaded and goes on with the groups from before.
    if (hasAnswered && this.current().dayTask.groupCode != null) void this.loadDayTask();
  }

  /** Of each `kind` only the newest load counts. Says whether this one has brought its value. */
  private async load<Data>(
    kind: string,
    ask: () => Promise<ResponseEnvelope<Data>>,
    take: (data: Data | null | undefined) => Change,
    fail?: () => Change,
  ): Promise<boolean> {
    const latest = this.loads.get(kind) ?? new Latest();
    this.loads.set(kind, latest);
    // Taken before the first await, so that loads rank by when they were called and not by how
    // fast the session check came back.
    const isCurrent = latest.begin();
    if (!(await isUserLogin()) || this.isClosed) return false;
    const answer = await successOf(ask());
    // An overtaken load leaves before `fail` too, so an old failure cannot replace a newer
    // success.
    if (!isCurrent() || this.isClosed) return false;
    const change = answer ? take(answer.data) : fail?.();
    if (change) this.set(change);
    return !!answer;
  }
}
