/*
 * Feeds the ride list from two SDK handles, the metro's and the district's, instead of the
 * gateway. A load gives the rows of a page, an empty list when a successful answer holds none, or
 * undefined when it failed. Failures are told to the rider here, and kept quiet once `isCurrent`
 * says the load is outdated.
 */
import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { DistrictList, DistrictRide } from '@/platform/districtCard/DistrictCardSdk';
import { askInDistrictSession } from '@/platform/districtCard/districtSession';
import { isMetroUnpaid, type MetroAnswer, type MetroTrip } from '@/platform/metro/MetroSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';
import { tellSdkFailure } from '@/platform/tellSdkFailure';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';
import { parseRecord } from '@/utils/parseRecord';

import { districtRepayment, metroRepayment } from '../repayment/repayments';
import { isDistrictUnpaid } from '../shared/unpaid';

import { districtLines, metroLines } from './rideLines';
import { LARGE_PAGE, type RideSource } from './RideSource';

const METRO_PAGE = 10;

export const metro: RideSource<MetroTrip> = {
  tab: '地铁',
  pageSize: METRO_PAGE,
  async load(page, isCurrent) {
    // A rejection is turned into an answer that keeps its message, so the lines below deal with
    // one shape.
    const answer = await sdkAnswer<MetroAnswer<MetroTrip[]>>((...ends) =>
      CGDTHelper.getTripRecordList(page, METRO_PAGE, ...ends),
    ).catch(({ message }: Error): MetroAnswer<MetroTrip[]> => ({ code: '', message }));
    if (answer?.code === SUCCESS) return answer.data ?? [];
    return isCurrent() ? toastUtil.reason(answer) : undefined;
  },
  lines: metroLines,
  repayment: (trip) => (isMetroUnpaid(trip) ? metroRepayment(String(trip.travelId)) : undefined),
  detail: (orderData) =>
    orderData.travelId ? { name: 'ConsumptionDetailsPageDT', params: { orderData } } : undefined,
};

export const district: RideSource<DistrictRide> = {
  tab: '汐湾公交',
  pageSize: LARGE_PAGE,
  async load(page, isCurrent) {
    // Kept as a function because the session may ask twice: after status 40003 it renews the token
    // and repeats the question.
    const ask = () =>
      sdkAnswer<DistrictList>((...ends) =>
        XiwanBusHandle.getByBusData(String(page), String(LARGE_PAGE), ...ends),
      );
    const answer = await answerOf(askInDistrictSession(XiwanBusHandle, ask, { isCurrent }));
    // Checked before the status, so an outdated load neither shows a toast nor gives rows.
    if (!answer || !isCurrent()) return undefined;
    if (!sameCode(answer.status, 0)) return void tellSdkFailure(answer.errorText);
    // The list comes as JSON text: '[1]' becomes [1], and whatever does not parse to an array
    // counts as no rides.
    const rides = parseRecord(answer.list);
    return Array.isArray(rides) ? (rides as DistrictRide[]) : [];
  },
  lines: districtLines,
  repayment: (ride) => (isDistrictUnpaid(ride) ? districtRepayment(ride.travelId) : undefined),
  detail: (orderData) =>
    orderData.travelId ? { name: 'ConsumptionDetailsPageXw', params: { orderData } } : undefined,
};
