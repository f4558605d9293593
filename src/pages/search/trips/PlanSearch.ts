import type { TripAnswer, TripRequest } from '@/api/tripRecords';
import { Latest } from '@/utils/latest';

import type { LocatedPlan } from '../records';
import type { Trip } from '../routes';

import { tripRequest } from './endpoint';

/** What the rider wants to know. */
interface TripQuestion {
  trip: Trip;
  /** As the service counts them, from 0. */
  strategy: number;
}

export interface PlansView extends TripQuestion {
  isSearching?: boolean;
  /** Missing until a search has ended. */
  routes?: readonly LocatedPlan[];
  /** Searches again, where the last search has left nothing to show. */
  onRetry?: () => Promise<void>;
}

type Find = (request: TripRequest) => Promise<TripAnswer>;

/** The service tells once for all plans where they begin and end. */
function locate({ transferMethonVos, ...found }: TripAnswer): LocatedPlan[] {
  const { startLat, startLon, endLat, endLon } = found;
  return (transferMethonVos ?? []).map((plan) => ({ ...plan, startLat, startLon, endLat, endLon }));
}

/** The ways between two places. */
export class PlanSearch {
  private readonly searches = new Latest();
  /** The plans last shown, with the question that they belong to. */
  private answered?: PlansView;

  constructor(
    private asked: TripQuestion,
    private readonly find: Find,
    private readonly onChange: (view: PlansView) => void,
    private readonly onFailure: () => void,
  ) {}

  swap = (): Promise<void> => {
    const { start, end } = this.asked.trip;
    return this.search({ trip: { start: end, end: start } });
  };

  /** Asks anew, with what has `changed`. After a failure the last plans are there again, with their question. */
  search = async (changed: Partial<TripQuestion> = {}): Promise<void> => {
    this.asked = { ...this.asked, ...changed };
    const isCurrent = this.searches.begin();
    const { asked } = this;
    const request = tripRequest(asked.trip, asked.strategy);
    if (!request) return this.onChange(asked);

    this.onChange({ ...asked, isSearching: true });
    try {
      const answer = await this.find(request);
      if (isCurrent()) this.show({ ...asked, routes: locate(answer) });
    } catch {
      if (!isCurrent()) return;
      this.show(this.answered ?? { ...asked, onRetry: () => this.search() });
      this.onFailure();
    }
  };

  close = (): void => this.searches.close();

  private show(view: PlansView): void {
    this.asked = { trip: view.trip, strategy: view.strategy };
    if (view.routes) this.answered = view.routes.length > 0 ? view : undefined;
    this.onChange(view);
  }
}
