import { useCallback, useEffect } from 'react';

import { answerOf } from '@/api/endpoint';
import type { Numeric } from '@/api/numeric';
import type { LanheRide, QiyuanRide, RideRecord } from '@/api/rideRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { DistrictRide } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroAnswer, MetroTrip, MetroTripDetail } from '@/platform/metro/MetroSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';
import { useLoaded } from '@/utils/useLoaded';

import { useRatingButton } from '../rating/useRatingButton';

import { busDetail } from './busDetail';
import {
  customBusDetail,
  districtDetail,
  lanheDetail,
  metroDetail,
  qiyuanDetail,
  type CustomBusOrder,
} from './channelDetails';
import { RideDetail } from './RideDetail';

/** A row, whole, as its list got it. */
export type DetailParams<Row> = { orderData?: Row } | undefined;

type Props<Row> = ScreenProps<DetailParams<Row>>;

const rowOf = <Row,>({ route }: Props<Row>) => route.params?.orderData ?? undefined;

export function ConsumptionDetailsPage(props: Props<RideRecord>) {
  const record = rowOf(props);
  return <RideDetail detail={busDetail(record)} footer={useRatingButton(record)} />;
}

/** For 槐汀, 榆岙 and 砚坞. */
export const ThirdCityDetailsPage = (props: Props<RideRecord>) => (
  <RideDetail detail={busDetail(rowOf(props), { namesTerminal: false })} />
);

export const ConsumptionDetailsPageCusto = (props: Props<CustomBusOrder>) => (
  <RideDetail detail={customBusDetail(rowOf(props))} />
);

export const ConsumptionDetailsPageQY = (props: Props<QiyuanRide>) => (
  <RideDetail detail={qiyuanDetail(rowOf(props))} />
);

export const ConsumptionDetailsPageLh = (props: Props<LanheRide>) => (
  <RideDetail detail={lanheDetail(rowOf(props))} />
);

export const ConsumptionDetailsPageXw = (props: Props<DistrictRide>) => (
  <RideDetail detail={districtDetail(rowOf(props))} />
);

async function askTrip(travelId: Numeric | undefined) {
  if (!travelId) return undefined;
  const asking = sdkAnswer<MetroAnswer<Partial<MetroTripDetail>>>((...ends) =>
    CGDTHelper.getTripRecordDetail(travelId, ...ends),
  );
  return (await answerOf(asking))?.data ?? undefined;
}

/** The metro's list does not hold all that is known of a trip. */
export function ConsumptionDetailsPageDT(props: Props<MetroTrip>) {
  const travelId = rowOf(props)?.travelId;
  const ask = useCallback(() => askTrip(travelId), [travelId]);
  const [trip, load] = useLoaded(ask, {});
  useEffect(load, [load]);
  return <RideDetail detail={metroDetail(trip)} />;
}
