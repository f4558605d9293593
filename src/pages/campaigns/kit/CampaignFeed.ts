import type { ScreenLife } from '@/app/ScreenLife';
import { JustDone } from '@/missions/JustDone';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { Poll } from '@/utils/poll';

import type { Point } from './places';

export const ROUND_MS = 15_000;

/** What a round was started by. */
export type Cause = 'opening' | 'return' | 'tick' | 'reload';

export interface Survey<Data, Found> {
  data: Data;
  /** The data is this round's own, and not what a failed load has left. */
  isFresh: boolean;
  /** What the last survey found. */
  held?: Found;
  /** One fix; nothing where it failed, which the rider is told while the page is on top. */
  locate: () => Promise<Point | undefined>;
}

/** Asked before the load of an opening or a return. False ends the round; `reopen` starts anew. */
export type Gate = (cause: Cause, reopen: () => void, screen: ScreenLife) => Promise<boolean>;

/** How a campaign gets what it shows. A step that gives nothing leaves what is held as it is. */
export interface CampaignPlan<Data, Found = never> {
  gate?: Gate;
  load: (round: { cause: Cause; held?: Data }) => Promise<Data | undefined>;
  /** What the page does not wait for: where the rider is, what they have ridden. */
  survey?: (round: Survey<Data, Found>) => Promise<Found | undefined>;
  /** A round every 15 seconds, also while another screen covers the page. */
  ticks?: boolean;
  ignoresReturns?: boolean;
  /** Whether data leave the page empty once their moment has passed: they don't outlast the next load. */
  isSpent?: (data: Data) => boolean;
}

export interface Surroundings {
  screen: ScreenLife;
  isLoggedIn: () => Promise<boolean>;
  position: () => Promise<Point>;
  tell: (text: string) => void;
}

export interface CampaignState<Data, Found> {
  data?: Data;
  found?: Found;
  /** There is nothing to show, and nothing is on its way. */
  hasFailed: boolean;
}

/** The rounds of one campaign page: a load, then a survey. The newest round overrules the others. */
export class CampaignFeed<Data, Found = never> {
  readonly state = new Observed<CampaignState<Data, Found>>({ hasFailed: false });
  readonly justDone = new JustDone(() => this.reload());
  private readonly rounds = new Latest();
  private readonly poll = new Poll(() => this.tick(), ROUND_MS);
  private isRunning = false;
  private isOnTop = true;

  constructor(
    private readonly plan: CampaignPlan<Data, Found>,
    private readonly around: Surroundings,
  ) {}

  /** Also for a rider who asks to try again: it is the one round that needs no login. */
  open = (): Promise<Data | undefined> => {
    if (this.plan.ticks) this.poll.start();
    return this.round('opening');
  };

  /** Ends with the load, and gives what that brought. The survey goes on behind it. */
  reload = (): Promise<Data | undefined> => this.round('reload');

  setOnTop(isOnTop: boolean): void {
    const isBack = isOnTop && !this.isOnTop;
    this.isOnTop = isOnTop;
    if (isBack && !this.plan.ignoresReturns) void this.round('return');
  }

  close(): void {
    this.poll.stop();
    this.rounds.close();
  }

  /** If a tick overruled a running round, a slow network would never finish one. */
  private tick(): void {
    if (!this.isRunning) void this.round('tick');
  }

  private async round(cause: Cause): Promise<Data | undefined> {
    const isCurrent = this.rounds.begin();
    this.isRunning = true;
    const endLoad = this.justDone.beginLoad();
    let fresh: Data | undefined;
    let surveyed: Promise<void> | undefined;
    try {
      const shown = this.state.current().data;
      const isSpent = shown !== undefined && !!this.plan.isSpent?.(shown);
      if (isSpent) this.state.set({ data: undefined });
      if (isSpent || cause === 'opening') this.state.set({ hasFailed: false });
      const mayLoad = await this.mayLoad(cause);
      const held = this.state.current().data;
      fresh = mayLoad && isCurrent() ? await this.plan.load({ cause, held }) : undefined;
      if (!isCurrent()) return undefined;
      const data = fresh ?? held;
      this.state.set({ data, hasFailed: data === undefined });
      if (mayLoad) surveyed = this.survey(fresh !== undefined, isCurrent);
      return fresh;
    } finally {
      endLoad(isCurrent() && fresh !== undefined);
      void Promise.resolve(surveyed).finally(() => {
        if (isCurrent()) this.isRunning = false;
      });
    }
  }

  /** Each refused call opens the login page: a guest could never leave it, or register. */
  private async mayLoad(cause: Cause): Promise<boolean> {
    const isShowing = cause === 'opening' || cause === 'return';
    const { gate } = this.plan;
    const reopen = () => void this.open();
    if (isShowing && gate && !(await gate(cause, reopen, this.around.screen))) return false;
    return cause === 'opening' || this.around.isLoggedIn();
  }

  private async survey(isFresh: boolean, isCurrent: () => boolean): Promise<void> {
    const { data, found: held } = this.state.current();
    if (!this.plan.survey || data === undefined) return;
    if (!(await this.around.isLoggedIn()) || !isCurrent()) return;
    const locate = () => this.locate(isCurrent);
    const found = await this.plan.survey({ data, isFresh, held, locate });
    if (isCurrent() && found !== undefined) this.state.set({ found });
  }

  private async locate(isCurrent: () => boolean): Promise<Point | undefined> {
    try {
      const { latitude, longitude } = await this.around.position();
      return isCurrent() ? { latitude, longitude } : undefined;
    } catch (failure) {
      if (isCurrent() && this.isOnTop) this.around.tell((failure as Error).message);
      return undefined;
    }
  }
}
