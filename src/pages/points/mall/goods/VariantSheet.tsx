/*
 * Shows a sheet in which the rider picks a variant, with the picture, name and price of the
 * present choice on top. The choice is not kept here: a press hands the variant to `onChoose`, and
 * the sheet changes once the caller passes in a new `offer`. The caller's children stand below the
 * scrolling part, so they stay in view however long the list is.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MallSku } from '@/api/mallRecords';
import { Button } from '@/components/Button';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks, PALE_RED } from '../../parts/looks';
import { Thumbnail } from '../../parts/Thumbnail';
import { goodsPriceText } from '../prices';

import { variantsOf } from './variants';
import type { Offer } from './GoodsOffer';

interface Props {
  visible: boolean;
  offer: Offer;
  belowPrice?: ReactNode;
  /**
   * Also called for the variant that is already chosen, so the caller must cope with a repeated
   * choice.
   */
  onChoose: (variant: MallSku) => void;
  onClose: () => void;
  /** What ends the sheet: its button, and whatever stands above that. */
  children: ReactNode;
}

/** Lets the rider choose among the variants of goods. */
export function VariantSheet({ visible, offer, belowPrice, onChoose, onClose, children }: Props) {
  // Both may be undefined while nothing is loaded; the sheet then has no name, price or chips, but
  // still shows its frame and children.
  const { goods, variant } = offer;
  // The first picture stands for all variants. Without an address the thumbnail is left out and
  // the lines take its place.
  const picture = goods?.imgList?.[0]?.imgUrl;
  return (
    <Sheet visible={visible} title="选择规格" onRequestClose={onClose} closeMark>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={looks.row}>
          {!!picture && <Thumbnail address={picture} size={s(88)} />}
          <View style={looks.lines}>
            <Text style={looks.name} numberOfLines={1}>
              {goods?.goodsName}
            </Text>
            <Text style={looks.bigPrice}>{variant && goodsPriceText(variant)}</Text>
            {belowPrice}
            {variant?.marketPrice != null && (
              <Text style={looks.struck}>市场价 {variant.marketPrice}元</Text>
            )}
          </View>
        </View>
        <Text style={looks.name}>规格</Text>
        <View style={styles.chips} role="radiogroup" aria-label="规格">
          {variantsOf(goods).map((offered) => {
            // Compared by `priceSkuNo` and not by object, because a reload brings new objects for
            // the same variants. The number also serves as the key, so it must be unique within
            // the list.
            const isChosen = offered.priceSkuNo === variant?.priceSkuNo;
            return (
              <Button
                key={offered.priceSkuNo}
                role="radio"
                label={offered.modelName ?? ''}
                checked={isChosen}
                onPress={() => onChoose(offered)}
                style={[styles.chip, isChosen && styles.chosen]}
                textStyle={[styles.chipText, isChosen && looks.accent]}
              />
            );
          })}
        </View>
      </ScrollView>
      <View style={styles.content}>{children}</View>
    </Sheet>
  );
}

/**
 * At 23% the chips stand at most four in a row: four take 92% and leave the rest for the gaps,
 * while five would need 115%. A longer name may widen its chip. Both looks have a border 1 wide,
 * so choosing does not resize a chip.
 */
const styles = StyleSheet.create({
  content: { gap: s(14), paddingHorizontal: s(16), paddingBottom: s(8) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: s(8), paddingBottom: s(16) },
  chip: {
    minWidth: '23%',
    paddingHorizontal: s(6),
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.background,
    borderRadius: s(8),
    backgroundColor: colors.background,
  },
  chosen: { borderColor: colors.primary, backgroundColor: PALE_RED },
  chipText: { fontSize: s(13), textAlign: 'center' },
});
