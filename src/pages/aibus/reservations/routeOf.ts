import type { UserPlan } from '@/api/driverlessRecords';

import { shortName } from '../lines/lineTexts';
import { placeholders } from '../shared/placeholders';

/** A reservation's line and stops. Those in the name's brackets hold over the record's own. */
export function routeOf(plan: UserPlan) {
  const fullName = plan.lineName || plan.vehicleName || plan.routeName || '';
  const [, start, end] = /\(([^-]*)-([^)]*)\)/.exec(fullName) ?? [];
  return {
    name: shortName(fullName) || placeholders.line,
    start: start ?? (plan.startStation || plan.startSite),
    end: end ?? (plan.endStation || plan.endSite),
  };
}

/** The home's rows end at the second of the stops in the brackets. */
export function homeRouteOf(plan: UserPlan) {
  const [start, end] = /\(([^)]*)\)/.exec(plan.lineName ?? '')?.[1]?.split('-') ?? [];
  return { ...routeOf(plan), ...(end !== undefined && { start, end }) };
}
