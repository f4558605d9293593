import { whyFailed } from '@/api/answers';
import type { ResponseEnvelope } from '@/api/envelope';
import { NETWORK_FAILURE } from '@/api/http';
import { getLineInfoById, type LineStation } from '@/api/lineData';
import { silent } from '@/api/request';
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
  return getLineInfoById(station, hasFailed ? silent : undefined).then(
    // Without a code it is somebody else's page, and tells nothing of the line.
    (answer) => (answer.code ? { answer, failure: '' } : { failure: NETWORK_FAILURE }),
    (failure: unknown) => ({ failure: whyFailed(failure) }),
  );
}
