/*
 * Chooses how the goods of an order are claimed and holds the dialog for it. `claim` asks
 * `claimWay`: for 'sms' it sets the order id, which opens the phone dialog, and for 'code' it
 * fetches a pick-up code, which opens the QR dialog. For any other way it opens nothing. The
 * screen has to draw `dialogs`, or a claim has no visible effect.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dataOr } from '@/api/answers';
import type { MallOrder } from '@/api/mallRecords';
import type { OfflineTakeCode } from '@/api/missionRecords';
import { getOfflineTakeCodeById } from '@/api/missions';
import type { Numeric } from '@/api/numeric';
import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { useLatest } from '@/utils/latest';
import { s } from '@/utils/scaleSize';

import { CentredDialog, dialogLooks } from '../../parts/CentredDialog';
import { WideButton } from '../../parts/WideButton';
import { claimWay } from '../orders/orderRules';

import { ClaimByPhoneDialog } from './ClaimByPhoneDialog';

interface Callbacks {
  /** The goods were claimed by SMS. */
  onClaimed: () => void;
  /** The pick-up code has been shown, and perhaps scanned. */
  onCodeClosed: () => void;
}

/** What lies behind "去领取": `claim` opens one of the `dialogs`, which the screen draws. */
export function useClaim({ onClaimed, onCodeClosed }: Callbacks) {
  const [orderId, setOrderId] = useState<Numeric>();
  const [code, setCode] = useState<OfflineTakeCode>();
  const latest = useLatest();

  const claim = useCallback(
    async (order: MallOrder) => {
      // Begun before the way is known, so that a later claim of any kind also discards a code that
      // is still being fetched for an earlier order.
      const isCurrent = latest.begin();
      const way = claimWay(order);
      if (way === 'sms') setOrderId(order.orderId);
      if (way !== 'code') return;
      const userPrizeId = order.orderTrans?.transRelNo ?? '';
      // A failed call falls back to undefined, and then no QR dialog is drawn.
      const answer = await dataOr(getOfflineTakeCodeById({ userPrizeId }), undefined);
      if (isCurrent()) setCode(answer);
    },
    [latest],
  );

  // Clears the code before telling the screen, so the dialog is already on its way out when the
  // screen reacts.
  const closeCode = () => {
    setCode(undefined);
    onCodeClosed();
  };

  // A claim may be answered late, so closing compares ids: if order 7 is answered while the dialog
  // shows order 8, `left` is 7, `shown` is 8, and the dialog stays. The QR dialog, which has
  // nothing to remember, is mounted only while there is a code.
  const dialogs = (
    <>
      <ClaimByPhoneDialog
        orderId={orderId}
        onClose={(left) => setOrderId((shown) => (shown === left ? undefined : shown))}
        onClaimed={onClaimed}
      />
      {code && <TakeCodeModal code={code} onClose={closeCode} />}
    </>
  );
  return { claim, dialogs };
}

/** The code for which goods are handed over at a counter. */
const TakeCodeModal = ({ code, onClose }: { code: OfflineTakeCode; onClose: () => void }) => (
  <CentredDialog label={`${code.prizeName ?? ''}领取码`} onClose={onClose} hasWayOut>
    <View style={styles.code}>
      <QrCode text={code.takeRelTypeName} size={s(200)} />
    </View>
    <Text style={dialogLooks.title}>{code.prizeName}</Text>
    {!!code.prizeNotes && <Text style={dialogLooks.note}>{code.prizeNotes}</Text>}
    <WideButton title="好的" onPress={onClose} />
  </CentredDialog>
);

const styles = StyleSheet.create({ code: { alignItems: 'center' } });
