/*
 * Shows one of the goods with its pictures, quota and variants, and leads to its purchase.
 * useGoodsOffer supplies the offer and the model that changes it. Every way to buy ends in setting
 * the confirmed variant, which is what opens the purchase dialog: the main button, the button on
 * the variant sheet, and the full price choice in the body.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { MallSku } from '@/api/mallRecords';
import { eventBus } from '@/app/eventBus';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { UIButton } from '@/components/UIButton';

import type { MallParams, MallScreenProps } from '../mall/Mall';
import { looks } from '../parts/looks';
import { isSoldOut, PictureNotes } from '../parts/PictureNotes';
import { WideButton } from '../parts/WideButton';
import { pointsMall } from './pointsMall';

import { limitBlocks, obstacleTo } from '../mall/goods/variants';
import { GoodsBody } from '../mall/goods/GoodsBody';
import { GoodsMissing } from '../mall/goods/GoodsMissing';
import { PurchaseDialog } from '../mall/goods/PurchaseDialog';
import { QuotaStrip, QuotaWindow } from '../mall/goods/Quota';
import { useGoodsOffer } from '../mall/goods/useGoodsOffer';
import { VariantSheet } from '../mall/goods/VariantSheet';

const LOCK_AFTER_FAILURE_MS = 1000;

/** One of the points mall's goods, and its purchase. */
export function PointGoods({ route }: MallScreenProps<'goods'>) {
  // The effect does nothing but return its cleanup, so the event goes out when the screen is taken
  // away, not when it opens.
  useEffect(() => () => eventBus.emit('pointGoodsGoBack'), []);
  return (
    <View style={looks.page}>
      <MyHeader title="商品详情" />
      {/* The open screen may be sent on to other goods. */}
      <Goods key={route.params?.goodsId} {...route.params} />
    </View>
  );
}

/**
 * Mounted under the goods id as its key, so other goods start afresh, with no confirmed variant
 * and a closed sheet. The parameters are partial because the route may come without them.
 */
function Goods(params: Partial<MallParams['goods']>) {
  // Both the variant to buy and the switch of the dialog: a value opens it, undefined closes it.
  const [confirmed, setConfirmed] = useState<MallSku>();
  const [isChoosing, setIsChoosing] = useState(false);
  // The hook is given setConfirmed as well, so it can also open the purchase dialog.
  const { offer, model } = useGoodsOffer(pointsMall, params, setConfirmed);
  const { goods, variant, isQuotaLoaded } = offer;
  if (!goods) return <GoodsMissing model={model} />;

  const obstacle = obstacleTo(offer);
  // Missing stock counts as 0. With a residue of 0 the quota is dropped for both the window and
  // the strip; with 1 or more both get it.
  const quota = (variant?.goodsStock?.residue ?? 0) > 0 ? offer.quota : undefined;
  // An obstacle leaves the button grey but still tappable, so that the tap can tell the reason. It
  // is truly disabled only until the quota has loaded.
  const exchange = () => (obstacle ? toastUtil.message(obstacle) : setConfirmed(variant));
  // Both changes land in one render, so the sheet goes as the dialog comes.
  const payNow = () => {
    setIsChoosing(false);
    setConfirmed(variant);
  };

  return (
    <>
      <GoodsBody
        goods={goods}
        offer={offer}
        overPictures={
          <PictureNotes soldOut={isSoldOut(variant?.goodsStock)} salesDesc={goods.salesDesc} />
        }
        belowPrice={quota && <QuotaWindow quota={quota} onTurn={model.reloadQuota} />}
        onVariants={() => setIsChoosing(true)}
        onFullPrice={setConfirmed}
      />
      {quota && <QuotaStrip quota={quota} />}
      <View style={looks.bar}>
        <UIButton
          title="马上兑换"
          disabled={!isQuotaLoaded}
          containerStyle={!!obstacle && looks.grey}
          onPress={exchange}
        />
      </View>
      <VariantSheet
        visible={isChoosing}
        offer={offer}
        onChoose={model.choose}
        onClose={() => setIsChoosing(false)}
      >
        <WideButton title="立即支付" disabled={limitBlocks(offer)} onPress={payNow} />
      </VariantSheet>
      {confirmed && (
        <PurchaseDialog
          mall={pointsMall}
          goods={goods}
          variant={confirmed}
          lockMs={LOCK_AFTER_FAILURE_MS}
          onClose={() => setConfirmed(undefined)}
        />
      )}
    </>
  );
}
