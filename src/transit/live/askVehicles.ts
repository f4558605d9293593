import { whyFailed } from '@/api/endpoint';
import type { ResponseEnvelope } from '@/api/envelope';
import { NETWORK_FAILURE } from '@/api/http';
import { getLineInfoById, watchLineInfoById, type LineStation } from '@/api/lineData';
import type { LineVehicles } from '@/api/lineRecords';

interface VehicleAnswer {
  answer?: ResponseEnvelope<LineVehicles>;
  /** Why there is no answer, for the rider. */
  failure: string;
}

/**
 * The vehicles of a line, seen from one of its stations. Of a missing network the rider hears once, not
 * at each poll: `hasFailed` tells of the call before.
 */
export async function askVehicles(
  station: LineStation,
  hasFailed: boolean,
): Promise<VehicleAnswer> {
  const ask = hasFailed ? watchLineInfoById : getLineInfoById;
  return ask(station).then(
    // Without a code it is somebody else's page, and tells nothing of the line.
    (answer) => (answer.code ? { answer, failure: '' } : { failure: NETWORK_FAILURE }),
    (failure: unknown) => ({ failure: whyFailed(failure) }),
  );
}
