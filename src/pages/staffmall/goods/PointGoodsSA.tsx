/*
 * Shows one article of the staff mall and takes it into the cart or straight to an exchange.
 * `useGoodsOffer` supplies the goods, the chosen variant and the quota. A press on the bar goes to
 * `begin`, which opens the variant sheet if there is a choice to make and otherwise calls `buy`;
 * the sheet's button calls `buy` as well. From there the cart takes the variant at once, while an
 * exchange opens the purchase dialog.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { MallSku } from '@/api/mallRecords';
import { useReload } from '@/app/useReload';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import {
  arePointsShort,
  goesByPost,
  limitBlocks,
  POINTS_SHORT,
  variantsOf,
} from '@/pages/points/mall/goods/variants';
import { GoodsBody, stockText } from '@/pages/points/mall/goods/GoodsBody';
import { GoodsMissing } from '@/pages/points/mall/goods/GoodsMissing';
import { PurchaseDialog } from '@/pages/points/mall/goods/PurchaseDialog';
import { QuotaStrip, QuotaWindow } from '@/pages/points/mall/goods/Quota';
import { useGoodsOffer } from '@/pages/points/mall/goods/useGoodsOffer';
import { VariantSheet } from '@/pages/points/mall/goods/VariantSheet';
import type { MallParams, MallScreenProps } from '@/pages/points/mall/Mall';
import { looks } from '@/pages/points/parts/looks';
import { WideButton } from '@/pages/points/parts/WideButton';

import { staffMall } from '../staffMall';
import { Stepper } from '../Stepper';

import { CartButton } from './CartButton';
import { useAddToCart } from './useAddToCart';

type Mode = 'cart' | 'exchange';

const TITLES: Record<Mode, string> = { cart: '加入购物车', exchange: '立即兑换' };

/** One of the staff mall's goods. What goes by post has a quantity, and can go into the cart. */
export const PointGoodsSA = ({ route }: MallScreenProps<'goods'>) => (
  <View style={looks.page}>
    <MyHeader title="商品详情" />
    {/* The open screen may be sent on to other goods. */}
    <Goods key={route.params?.goodsId} {...route.params} />
  </View>
);

function Goods(params: Partial<MallParams['goods']>) {
  // The variant being bought; while it is set, the purchase dialog is open.
  const [confirmed, setConfirmed] = useState<MallSku>();
  const [isChoosing, setIsChoosing] = useState(false);
  // Remembers which bar button opened the sheet, as the sheet has a single button for both.
  const [lastMode, setLastMode] = useState<Mode>('cart');
  // One count for the stepper on the page and the one in the sheet, so they agree.
  const [count, setCount] = useState(1);
  const { offer, model } = useGoodsOffer(staffMall, params, (first) => {
    // What the rider has begun stays: the price must not change under the finger.
    if (!confirmed && !isChoosing) setConfirmed(first);
  });
  const { carSize, add } = useAddToCart();
  useReload(model.load, { needsLogin: true });

  const { goods, variant, quota } = offer;
  const isPosted = !!goods && goesByPost(goods);
  // Goods that do not go by post can only be exchanged, although `lastMode` starts as `cart`.
  const sheetMode = isPosted ? lastMode : 'exchange';
  const isBlocked = !variant || limitBlocks(offer);
  const stepper = isPosted && <Stepper count={count} onChange={setCount} />;

  // Adding to the cart leaves the sheet as it is. An exchange closes it first, then hands the
  // variant to the dialog.
  const buy = async (mode: Mode) => {
    if (mode === 'cart') return variant && add(variant, count);
    setIsChoosing(false);
    setConfirmed(variant);
  };
  // With several variants the sheet comes first, even when the points are short. With one, short
  // points stop an exchange with a message, but not the way into the cart.
  const begin = async (mode: Mode) => {
    if (variantsOf(goods).length > 1) {
      setLastMode(mode);
      setIsChoosing(true);
    } else if (mode === 'exchange' && arePointsShort(offer)) toastUtil.message(POINTS_SHORT);
    else await buy(mode);
  };
  // The quantity was meant for the variant before, so it starts again at 1.
  const choose = (variant: MallSku) => {
    model.choose(variant);
    setCount(1);
  };
  // Short points only make the button grey, apart from `disabled`, so that a press can still bring
  // up the message in `begin`.
  const barButton = (mode: Mode) => (
    <WideButton
      title={TITLES[mode]}
      disabled={isBlocked}
      isGrey={arePointsShort(offer)}
      onPress={() => begin(mode)}
      fills
    />
  );

  // The dialog gets `confirmed` and not `variant`, so an offer that changes behind it leaves the
  // purchase alone.
  return (
    <>
      {goods ? (
        <GoodsBody
          goods={goods}
          offer={offer}
          besideName={stepper}
          belowPrice={quota && <QuotaWindow quota={quota} onTurn={model.reloadQuota} />}
          onVariants={() => setIsChoosing(true)}
          onFullPrice={setConfirmed}
        />
      ) : (
        <GoodsMissing model={model} />
      )}
      {quota && <QuotaStrip quota={quota} />}
      <View style={looks.bar}>
        <CartButton carSize={carSize} />
        {isPosted && barButton('cart')}
        {barButton('exchange')}
      </View>
      <VariantSheet
        visible={isChoosing}
        offer={offer}
        belowPrice={variant && <Text style={looks.note}>{stockText(variant)}</Text>}
        onChoose={choose}
        onClose={() => setIsChoosing(false)}
      >
        {stepper && (
          <View style={looks.row}>
            <Text style={[looks.name, looks.fill]}>购买数量</Text>
            {stepper}
          </View>
        )}
        <WideButton title={TITLES[sheetMode]} disabled={isBlocked} onPress={() => buy(sheetMode)} />
      </VariantSheet>
      {goods && confirmed && (
        <PurchaseDialog
          mall={staffMall}
          goods={goods}
          variant={confirmed}
          count={count}
          onClose={() => setConfirmed(undefined)}
        />
      )}
    </>
  );
}
