/*
 * Draws one cart entry as a card, with a control at its foot for the quantity or for deletion. The
 * row keeps no state: a press hands the item up, and the new selection or quantity comes back
 * through the props.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { renderAmountText } from '@/pages/points/mall/prices';
import { looks } from '@/pages/points/parts/looks';
import { Thumbnail } from '@/pages/points/parts/Thumbnail';
import { s } from '@/utils/scaleSize';

import { Stepper } from '../Stepper';

import type { StaffCartItem } from './Cart';
import { SelectMark } from './SelectMark';

interface Props {
  item: StaffCartItem;
  /**
   * What to show, which differs from `item.buyCount` while an edit is unsaved.
   */
  quantity: number;
  deleteShow: boolean;
  /**
   * Holds for the whole cart, so the first edit in one row gives the others a stepper, too.
   */
  isEditMode: boolean;
  onToggleSelect: (item: StaffCartItem) => void;
  onDeleteItem: (item: StaffCartItem) => void;
  onSetEditingState: (item: StaffCartItem, quantity: number) => void;
}

export function StaffCartItemRow(props: Props) {
  const { item, onToggleSelect } = props;
  // A missing name is left out of the label, so no stray comma is read out. A market price of 0 is
  // still shown; only null or undefined leaves its text empty.
  const { goodsName, modelName, price, point, marketPrice, showImg } = item.goods;
  return (
    <View style={[looks.card, looks.row]} role="listitem">
      <SelectMark
        label={[goodsName, modelName].filter(Boolean).join('，')}
        checked={item.isSelect}
        onPress={() => onToggleSelect(item)}
      />
      <Thumbnail address={showImg?.imgUrl} />
      <View style={looks.lines}>
        <Text style={looks.name} numberOfLines={1}>
          {goodsName}
        </Text>
        {!!modelName && <Text style={[looks.note, styles.tag]}>{modelName}</Text>}
        <Text style={looks.price}>{renderAmountText(price, point, '免费')}</Text>
        <View style={styles.foot}>
          <Text style={[looks.struck, looks.fill]}>
            {marketPrice == null ? '' : `市场价￥${marketPrice}`}
          </Text>
          <Control {...props} />
        </View>
      </View>
    </View>
  );
}

/**
 * Deletion comes before editing: with both flags set, the row shows the delete icon.
 */
function Control({
  item,
  quantity,
  deleteShow,
  isEditMode,
  onDeleteItem,
  onSetEditingState,
}: Props) {
  const edit = (count: number) => onSetEditingState(item, count);
  if (deleteShow) {
    return (
      <Icon
        source={imgs.pointsMall.delete_icon}
        label={`删除${item.goods.goodsName ?? ''}`}
        onPress={() => onDeleteItem(item)}
        width={s(20)}
        style={styles.control}
      />
    );
  }
  if (isEditMode) return <Stepper count={quantity} onChange={edit} hasField />;
  // A press sends the quantity unchanged, because it is the edit itself that begins edit mode. An
  // entry of 2 is set to 2, and the cart later skips it when saving, as nothing differs.
  return (
    <Button label={`数量${quantity}，修改`} onPress={() => edit(quantity)} style={styles.control}>
      <Text style={styles.quantity}>x{quantity}</Text>
    </Button>
  );
}

/**
 * The control is at least 44 high to press, but its margins take 20 off the height that it needs
 * in the line.
 */
const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', paddingHorizontal: s(6), backgroundColor: colors.background },
  foot: { flexDirection: 'row', alignItems: 'center' },
  control: {
    minWidth: s(44),
    minHeight: s(44),
    marginVertical: -s(10),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  quantity: {
    paddingHorizontal: s(8),
    borderWidth: 1,
    borderColor: colors.placeholder,
    borderRadius: s(6),
    fontSize: s(14),
  },
});
