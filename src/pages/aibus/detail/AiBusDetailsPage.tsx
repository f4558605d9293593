/*
 * Shows one reservation over a map of its line, with a countdown, order cards, a main button and a
 * drawer for cancelling. ShownReservation holds the order and BookedLine the map's line; the
 * order's lineName links them, so a changed name shows another line. The button's text follows
 * from the plan and in turn selects the action. Cancelling starts in the cards, goes through the
 * rows submitted in the drawer and ends in reservation.cancel.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { UserPlan } from '@/api/driverlessRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Loaded } from '@/components/loaded/Loaded';
import { toastUtil } from '@/components/overlay/toast';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { LineMap } from '../lines/LineMap';
import { useMappedLine } from '../lines/useMappedLine';
import { formatPassengersList, getButtonText, idsOf } from '../reservations/reservation';
import { BlueButton } from '../shared/BlueButton';
import { look } from '../shared/look';
import { Nothing } from '../shared/Nothing';

import { BookedLine } from './BookedLine';
import { CancelDrawer } from './CancelDrawer';
import { DepartureCountdown } from './DepartureCountdown';
import { DetailPanel, useCollapsedHeight } from './DetailPanel';
import { OrderCards } from './OrderCards';
import { ShownReservation, type ReservationParams } from './ShownReservation';

function openCode(orderData?: UserPlan): void {
  const ids = idsOf(orderData);
  if (!ids) return toastUtil.message('订单信息不完整，无法打开乘车码');
  const params = { ...ids, type: 'starting', orderData } as const;
  routerHelper.navigate({ name: 'SelectQRcodePage', params });
}

/**
 * The button's text is the key, so a new text from getButtonText needs an entry here, or a press
 * would call undefined.
 */
const mainActions: Record<ReturnType<typeof getButtonText>, (plan?: UserPlan) => void> = {
  刷码上车: openCode,
  再次预约: () => routerHelper.navigate('AiBusListPage'),
  // Opens the form without a line, so it starts with no departures to choose from.
  立即预约: () => routerHelper.navigate('ReservationInfoPage'),
};

export function AiBusDetailsPage({ route }: ScreenProps<ReservationParams | undefined>) {
  const screen = useScreenLife();
  const reservation = useCloseable(() => new ShownReservation(screen, route.params));
  const { now, receivedAt } = useObserved(reservation);
  const plan = reservation.plan();
  // What open returns is handed to React as the effect's cleanup.
  useEffect(() => reservation.open(), [reservation]);

  const [line] = useMappedLine(() => new BookedLine());
  const lineName = plan?.lineName;
  // Until the plan arrives the name is undefined and show falls back to the first line in the
  // list. Since the effect depends on the name and not the plan, a refreshed order with the same
  // name does not run it again. void keeps the promise from being taken as a cleanup.
  useEffect(() => void line.show(lineName), [line, lineName]);
  useReload(() => Promise.all([line.show(lineName), reservation.reload()]));

  const [isCancelling, setIsCancelling] = useState(false);
  const action = getButtonText(plan);
  // With a collapsed panel of 300 and an overlap of 20 the margin is 280, which leaves 20 of the
  // map behind the panel.
  const map = { marginBottom: useCollapsedHeight() - OVERLAP };
  return (
    <View style={look.fill}>
      <LineMap session={line} buttonsAt={OVERLAP + s(10)} style={map} />
      <DetailPanel
        head={plan && <DepartureCountdown plan={plan} receivedAt={receivedAt} />}
        cards={(isWhole) => (
          <Loaded of={{ now, reload: reservation.reload }} small>
            {(shown) =>
              shown ? (
                <OrderCards
                  plan={shown}
                  now={receivedAt}
                  isWhole={isWhole}
                  onCancel={() => setIsCancelling(true)}
                />
              ) : (
                <Nothing picture={imgs.aiBus.nodata} text="暂无预约记录" />
              )
            }
          </Loaded>
        )}
        foot={<BlueButton title={action} onPress={() => mainActions[action](plan)} />}
      />
      <CancelDrawer
        visible={isCancelling}
        rows={formatPassengersList(plan)}
        onSubmit={(rows) => reservation.cancel(rows)}
        onClose={() => setIsCancelling(false)}
      />
    </View>
  );
}

/** The map reaches under the panel's round corners, and no further: its middle stays in sight. */
const OVERLAP = s(20);
