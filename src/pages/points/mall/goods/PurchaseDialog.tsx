/*
 * Asks the rider to confirm a price, then either opens the order form for goods that go by post or
 * builds the order at once. The texts come from the variant's price type and the count. Closing is
 * left to the caller through `onClose`, which runs on cancelling, on moving to the form and after
 * an order that may not be repeated from here.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { MallGoodsDetail, MallSku } from '@/api/mallRecords';
import { useScreenLife } from '@/app/useScreenLife';
import { Text } from '@/components/Text';

import { asRider } from '../asRider';
import { openIn, type Mall } from '../Mall';
import { CentredDialog, dialogLooks } from '../../parts/CentredDialog';
import { looks } from '../../parts/looks';
import { WideButton } from '../../parts/WideButton';
import { buildOrder } from '../orders/buildOrder';
import { isExchange } from '../prices';

import { costLines, goesByPost } from './variants';

interface Props {
  mall: Mall;
  goods: MallGoodsDetail;
  variant: MallSku;
  /** Of goods that go by post; others are bought piece by piece. */
  count?: number;
  /** How long "确认" stays locked after an order has failed. */
  lockMs?: number;
  onClose: () => void;
}

/** Names the price once more, then orders, or leads to the form of what goes by post. */
export function PurchaseDialog({ mall, goods, variant, count = 1, lockMs = 0, onClose }: Props) {
  // Locks "确认" from the press until a failed attempt has waited out its pause, so a second press
  // cannot send another order.
  const [isBuilding, setIsBuilding] = useState(false);
  const screen = useScreenLife();
  const title = isExchange(variant.priceType) ? '确认兑换' : '确认购买';
  const costs = costLines(variant, count);

  const order = async () => {
    if (goesByPost(goods)) {
      openIn(mall, 'orderForm', { cartInfo: [{ goods: variant, buyCount: count }] });
      return onClose();
    }
    setIsBuilding(true);
    // The order is for one piece, while `costLines` multiplies by `count`; for goods that do not
    // go by post `count` must therefore stay 1, or the dialog would name another price than it
    // orders.
    const purchase = {
      buyCount: 1,
      priceSkuNo: variant.priceSkuNo,
      receiveNumber: '',
      receiver: '',
    };
    const outcome = await buildOrder(mall, screen, asRider(purchase).then(mall.calls.build));
    // An 'unclear' outcome closes the dialog just like a built order, so the same dialog cannot
    // send it a second time.
    if (outcome === 'built' || outcome === 'unclear') return onClose();
    // Other outcomes leave the dialog open for a new attempt, and the button is freed after the
    // wait, not before it.
    await screen.wait(lockMs);
    setIsBuilding(false);
  };

  return (
    <CentredDialog label={[title, ...costs].join('，')} onClose={onClose} hasWayOut>
      <Text style={dialogLooks.title} role="heading">
        {title}
      </Text>
      <Text style={dialogLooks.line}>{costs.join('\n')}</Text>
      <Text style={dialogLooks.note}>一旦兑换成功，概不退款</Text>
      <View style={looks.row}>
        <WideButton title="取消" onPress={onClose} plain fills />
        <WideButton title="确认" onPress={order} disabled={isBuilding} fills />
      </View>
    </CentredDialog>
  );
}
