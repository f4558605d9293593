/*
 * The order form for a car and a package that come with the route. `DZOrder` checks that both are
 * there and otherwise shows a notice; `Form` does the rest. `useOrderForm` supplies the draft, the
 * price and the submit action, while the cards and rows show parts of the draft and pass changes
 * back through `set` and `setTrip`.
 */
import type { CharterTrip } from '@/api/charterRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyView } from '@/components/EmptyView';
import { ListPage } from '@/components/ListPage';

import { AmountBar } from '../parts/AmountBar';
import { ProgressStrip } from '../parts/ProgressStrip';
import { Questions } from '../parts/Questions';
import { yuan } from '../priceList';
import type { CharterRoutes } from '../routes';
import { tripOf } from '../openOrderForm';

import { Consent } from './Consent';
import type { Hire } from './orderDraft';
import { OrderRows } from './OrderRows';
import { TripCard } from './TripCard';
import { useOrderForm } from './useOrderForm';

const TITLE = '请确认订单信息';

/** Turns a chosen car and package into an order. */
export function DZOrder({ route }: ScreenProps<CharterRoutes['DZOrder']>) {
  // What remains beside the car and the package is the trip. Without params everything here is
  // missing, which leads to the notice.
  const { car, baocheType, ...trip } = route.params?.searchData ?? {};
  if (car && baocheType) return <Form hire={{ car, baocheType }} trip={tripOf(trip)} />;
  return (
    <ListPage title={TITLE}>
      <EmptyView title="请先选择车型和套餐" />
    </ListPage>
  );
}

/**
 * A component of its own, because a hook may not be called behind a condition: here `useOrderForm`
 * can count on a complete `hire`.
 */
function Form({ hire, trip }: { hire: Hire; trip: CharterTrip }) {
  const { draft, set, setTrip, price, submit } = useOrderForm(hire, trip);
  const footer = (
    <AmountBar
      amount={yuan(price)}
      note={draft.coupon && `已减：${draft.coupon.discount ?? ''}`}
      action={{ title: '提交订单', onPress: submit }}
    >
      <Consent hasAgreed={draft.hasAgreed} onAgree={() => set({ hasAgreed: true })} />
    </AmountBar>
  );
  return (
    <ListPage title={TITLE} footer={footer}>
      <ProgressStrip step={1} />
      <TripCard
        car={hire.car}
        trip={draft.trip}
        waypoints={draft.waypoints}
        onTripChange={setTrip}
        onWaypointsChange={(waypoints) => set({ waypoints })}
      />
      <OrderRows hire={hire} draft={draft} onChange={set} />
      <Questions />
    </ListPage>
  );
}
