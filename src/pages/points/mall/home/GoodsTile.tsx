/*
 * Shows one of a mall's goods as a tile with picture, name, price and a tap that opens its
 * details. The stock, the sales note and the limit on purchases are worked out once at the top,
 * and both the drawing and the spoken label use those values, so the two can't drift apart.
 * Nothing is loaded or kept here.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { MallGoods } from '@/api/mallRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Pill } from '@/components/Pill';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { openIn, type Mall } from '../Mall';
import { looks } from '../../parts/looks';
import { isSoldOut, PictureNotes } from '../../parts/PictureNotes';
import { goodsPriceText } from '../prices';

interface Props {
  mall: Mall;
  goods: MallGoods;
  /** Without the veil and the sales note. */
  isPlain?: boolean;
  /**
   * Applied after the tile's own style, so it can override the width and the rest.
   */
  style?: StyleProp<ViewStyle>;
}

/** One of the goods in a grid of two columns. All of it is one button. */
export function GoodsTile({ mall, goods, isPlain = false, style }: Props) {
  const { goodsId, goodsName, marketPrice, lbpGoods } = goods;
  // A plain tile never counts as sold out, so its label ends in "兑换" whatever the stock says. The
  // tap opens the goods in either case.
  const soldOut = !isPlain && isSoldOut(goods.showStock);
  const salesDesc = isPlain ? undefined : goods.salesDesc;
  const price = goodsPriceText(goods);
  // Empty parts are dropped before joining, so no stray commas are read out. Goods "A" at "300积分",
  // without a sales note or a limit and still in stock, give "A，300积分，兑换".
  const spoken = [goodsName, price, salesDesc, !!lbpGoods && '限购', soldOut ? '已兑完' : '兑换'];
  return (
    <Button
      label={spoken.filter(Boolean).join('，')}
      onPress={() => openIn(mall, 'goods', { goodsId })}
      style={[styles.tile, style]}
    >
      <View style={styles.picture}>
        <RemoteImage source={goods.showImg?.imgUrl} style={StyleSheet.absoluteFill} />
        <PictureNotes soldOut={soldOut} salesDesc={salesDesc} />
        {!!lbpGoods && (
          <Mark
            source={imgs.pointsMall.xgsp_icon}
            width={s(44)}
            height={s(22)}
            style={styles.badge}
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text style={looks.text} numberOfLines={1}>
          {goodsName}
        </Text>
        <Text style={[looks.price, looks.text]}>{price}</Text>
        <View style={styles.foot}>
          <Text style={looks.struck}>{marketPrice == null ? '' : `${marketPrice}元`}</Text>
          <Pill text="兑换" />
        </View>
      </View>
    </Button>
  );
}

/**
 * Two tiles of 48.5% leave 3% of the row between them, so a wider tile would close the gap or
 * overflow the pair. The hidden overflow clips the square picture to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    width: '48.5%',
    borderRadius: s(10),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  picture: { aspectRatio: 1, backgroundColor: colors.line },
  badge: { position: 'absolute', top: 0, right: 0 },
  texts: { flexGrow: 1, justifyContent: 'space-between', gap: s(3), padding: s(10) },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
