import { sameCode } from '@/api/numeric';
import type { LanheRide, QiyuanRide, RideRecord } from '@/api/rideRecords';
import type { DistrictRide } from '@/platform/districtCard/DistrictCardSdk';

/** Each service has its own way to say that a ride is still owed. */
export const isBusUnpaid = ({ isPay }: RideRecord | LanheRide) => sameCode(isPay, 0);
export const isQiyuanUnpaid = ({ payStatus }: QiyuanRide) => sameCode(payStatus, 2);
export const isDistrictUnpaid = ({ recordState }: DistrictRide) => sameCode(recordState, 0);
