/*
 * Lays out the scrolling part of a goods screen: pictures, a card with name and price, rows for
 * the variant and the full price, then two cards of HTML. It holds no state; what it shows comes
 * from `goods` and `offer`, and presses go back to the caller through `onVariants` and
 * `onFullPrice`. The three optional nodes let the caller place its own content over the pictures,
 * beside the name and below the price.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MallGoodsDetail, MallSku } from '@/api/mallRecords';
import { imgs } from '@/assets/imgs';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';
import { Mark } from '@/components/Mark';
import { PillButton } from '@/components/Pill';
import { Text } from '@/components/Text';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { s } from '@/utils/scaleSize';

import { looks } from '../../parts/looks';
import { goodsPriceText } from '../prices';

import { fullPriceVariant, limitBlocks, variantsOf } from './variants';
import type { Offer } from './GoodsOffer';
import { GoodsPictures } from './GoodsPictures';

interface Props {
  goods: MallGoodsDetail;
  offer: Offer;
  overPictures?: ReactNode;
  besideName?: ReactNode;
  belowPrice?: ReactNode;
  onVariants: () => void;
  /**
   * Receives the full-price entry itself, not the chosen variant, so the caller has to carry that
   * entry on to the purchase.
   */
  onFullPrice: (variant: MallSku) => void;
}

/** All that scrolls on the screen of one of the goods. */
export function GoodsBody({ goods, offer, onVariants, onFullPrice, ...places }: Props) {
  // The mark beside the name depends on whether a quota exists, not on its flag, so it also stands
  // there while the rider may still buy.
  const { variant, quota } = offer;
  // Follows the chosen variant, because the full-price entry is looked up by the same `skuNo`. Its
  // button is blocked by the quota of the chosen variant.
  const fullPrice = fullPriceVariant(offer);
  // Full-price entries are left out of this count: one ordinary variant plus its full-price twin
  // gives 1, and the "已选" row stays away.
  const hasVariants = variantsOf(goods).length > 1;
  return (
    <ScrollView contentContainerStyle={looks.cards}>
      <GoodsPictures pictures={goods.imgList?.map(({ imgUrl }) => imgUrl) ?? []}>
        {places.overPictures}
      </GoodsPictures>
      <View style={looks.card}>
        <View style={looks.row}>
          <Text style={[looks.title, looks.fill]} role="heading" numberOfLines={2}>
            {goods.goodsName}
          </Text>
          {!!quota && <Mark source={imgs.pointsMall.xgsp2_icon} width={s(34)} height={s(18)} />}
          {places.besideName}
        </View>
        {variant && <PriceRow variant={variant} />}
        {places.belowPrice}
      </View>
      {(hasVariants || fullPrice) && (
        <ListGroup>
          {hasVariants && (
            <ListRow label="已选" value={variant?.modelName ?? ''} onPress={onVariants} />
          )}
          {fullPrice && (
            <ListRow label={`原价 ￥${fullPrice.price ?? 0}`}>
              <View style={looks.fill} />
              <PillButton
                text="原价购买"
                disabled={limitBlocks(offer)}
                onPress={() => onFullPrice(fullPrice)}
              />
            </ListRow>
          )}
        </ListGroup>
      )}
      <TextCard title="商品详情" html={goods.goodsDesc} />
      <TextCard title="价格说明" html={goods.goodsRemark} />
    </ScrollView>
  );
}

/**
 * The loose comparison catches both null and undefined, so an unknown stock gives no text, while a
 * residue of 0 still reads "剩余0件".
 */
export const stockText = ({ goodsStock }: MallSku): string =>
  goodsStock?.residue == null ? '' : `剩余${goodsStock.residue}件`;

/**
 * A market price of 0 is still shown, since the test is for null and undefined and not for a falsy
 * value.
 */
const PriceRow = ({ variant }: { variant: MallSku }) => (
  <View style={styles.prices}>
    <Text style={looks.bigPrice}>{goodsPriceText(variant)}</Text>
    {variant.marketPrice != null && (
      <Text style={looks.struck}>市场价 ￥{variant.marketPrice}</Text>
    )}
    <Text style={[looks.note, styles.stock]}>{stockText(variant)}</Text>
  </View>
);

const TextCard = ({ title, html }: { title: string; html?: string | null }) => (
  <View style={looks.card}>
    <Text style={looks.name} role="heading">
      {title}
    </Text>
    <WebViewHtmlView content={html ?? ''} />
  </View>
);

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: s(8) },
  stock: { flexGrow: 1, textAlign: 'right' },
});
