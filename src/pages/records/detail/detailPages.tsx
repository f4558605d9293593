import { useCallback } from 'react';

import type { Numeric } from '@/api/numeric';
import type { LanheRide, QiyuanRide, RideRecord } from '@/api/rideRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyPage } from '@/components/EmptyPage';
import { useExtra } from '@/components/loaded/useExtra';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { DistrictRide } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroAnswer, MetroTrip, MetroTripDetail } from '@/platform/metro/MetroSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';

import { useRatingButton } from '../rating/useRatingButton';

import { busDetail } from './busDetail';
import {
  customBusDetail,
  districtDetail,
  lanheDetail,
  mergeTrip,
  metroDetail,
  qiyuanDetail,
  type BusTicketOrder,
} from './channelDetails';
import { CONSUMPTION, type Detail } from './Detail';
import { RideDetail } from './RideDetail';

/** A row, whole, as its list got it. */
export type DetailParams<Row> = { orderData?: Row } | undefined;

type Props<Row> = ScreenProps<DetailParams<Row>>;

const rowOf = <Row,>({ route }: Props<Row>) => route.params?.orderData ?? undefined;

/** Without a row there is no amount to show, and nothing to call paid or unpaid. */
const noRow = <EmptyPage title={CONSUMPTION} />;

export function ConsumptionDetailsPage(props: Props<RideRecord>) {
  const record = rowOf(props);
  const footer = useRatingButton(record);
  return record ? <RideDetail detail={busDetail(record)} footer={footer} /> : noRow;
}

/** The screen of a channel whose rows hold all that it shows. */
const pageOf = <Row,>(detailOf: (row: Row) => Detail) =>
  function RowDetailPage(props: Props<Row>) {
    const row = rowOf(props);
    return row ? <RideDetail detail={detailOf(row)} /> : noRow;
  };

/** For 槐汀, 榆岙 and 砚坞. */
export const ThirdCityDetailsPage = pageOf<RideRecord>((row) =>
  busDetail(row, { namesTerminal: false }),
);
export const ConsumptionDetailsPageCusto = pageOf<BusTicketOrder>(customBusDetail);
export const ConsumptionDetailsPageQY = pageOf<QiyuanRide>(qiyuanDetail);
export const ConsumptionDetailsPageLh = pageOf<LanheRide>(lanheDetail);
export const ConsumptionDetailsPageXw = pageOf<DistrictRide>(districtDetail);

async function askTrip(travelId: Numeric | undefined) {
  if (!travelId) return undefined;
  const asking = sdkAnswer<MetroAnswer<Partial<MetroTripDetail>>>((...ends) =>
    CGDTHelper.getTripRecordDetail(travelId, ...ends),
  );
  return (await asking)?.data;
}

/** The metro's list does not hold all that is known of a trip. */
export function ConsumptionDetailsPageDT(props: Props<MetroTrip>) {
  const travelId = rowOf(props)?.travelId;
  const ask = useCallback(() => askTrip(travelId), [travelId]);
  const [detail] = useExtra(ask, {});
  const row = rowOf(props);
  return row ? <RideDetail detail={metroDetail(mergeTrip(row, detail))} /> : noRow;
}
