/*
 * Shows the staff cart and lets the rider select, edit, delete and order. The `Cart` object holds
 * the entries, the selection and the unsaved quantities, and the page draws from its observed
 * state; only delete mode and the open question live in the page itself. Rows call the cart's
 * methods directly, deletions pass through a dialog first, and leaving or ordering goes through
 * `useWaysOut`, which saves the edits before it moves on.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useReload } from '@/app/useReload';
import { Loaded } from '@/components/loaded/Loaded';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { CentredDialog, dialogLooks } from '@/pages/points/parts/CentredDialog';
import { looks } from '@/pages/points/parts/looks';
import { HeaderLink, TextLink } from '@/pages/points/parts/TextLink';
import { WideButton } from '@/pages/points/parts/WideButton';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { calculateTotal } from './calculateTotal';
import {
  Cart,
  isSelectAll,
  keyOf,
  listOf,
  quantityOf,
  selectedOf,
  type StaffCartItem,
} from './Cart';
import { cartCalls } from './cartCalls';
import { SelectMark } from './SelectMark';
import { StaffCartItemRow } from './StaffCartItemRow';
import { useWaysOut } from './useWaysOut';

/**
 * A question waiting for its answer. The entries are already bound into `onConfirm`, so the dialog
 * needs to know nothing of the cart.
 */
interface Deletion {
  question: string;
  /** Closes the dialog when it sees fit. */
  onConfirm: () => Promise<void>;
}

export function StaffCartPage() {
  const cart = useCloseable(() => new Cart(cartCalls));
  const state = useObserved(cart);
  // Follows from the cart's state: the first edit turns it on, and a finished save or dropped
  // edits turn it off.
  const isEditMode = !!state.editingItems;
  const { goBack, settle } = useWaysOut(cart, isEditMode);
  const [deleteShow, setDeleteShow] = useState(false);
  // Nothing here means that no dialog is open.
  const [deletion, setDeletion] = useState<Deletion>();
  useEffect(() => void cart.load(), [cart]);
  useReload(cart.load, { needsLogin: true });

  const closeDialog = () => setDeletion(undefined);
  const askAboutOne = (item: StaffCartItem) =>
    setDeletion({
      question: '确定要删除该商品吗？',
      // Closes only once the entry is gone, so a failure leaves the question there for another
      // try. A second press during the call gets `false` and closes nothing.
      async onConfirm() {
        if (await cart.deleteGood(item)) closeDialog();
      },
    });
  // Gives a press handler. The entries are those of the render in which it was pressed, so a
  // reload behind the dialog does not change what is deleted.
  const askAboutMany = (question: string, items: StaffCartItem[]) => () => {
    if (items.length === 0) return;
    setDeletion({
      question,
      // Unlike the single deletion, this closes before the answer. Delete mode ends only on
      // success; after a failure the selection and the button are still there.
      async onConfirm() {
        closeDialog();
        if (await cart.deleteGoods(items)) setDeleteShow(false);
      },
    });
  };

  // Before the first list arrives these are all 0, which is why the header and the bar show them
  // only in the state `there`.
  const totals = calculateTotal(state);
  return (
    <View style={looks.page}>
      <MyHeader
        title={
          <Text style={styles.title} role="heading">
            购物车
            {state.load === 'there' && <Text style={styles.pieces}>（{totals.pieces}）</Text>}
          </Text>
        }
        onPressBack={goBack}
        rightView={
          <HeaderLink
            text={deleteShow ? '完成' : '管理'}
            colour={colors.text}
            onPress={() => setDeleteShow(!deleteShow)}
          />
        }
      />
      <View style={looks.fill}>
        <Loaded of={{ now: listOf(state), reload: cart.load }} none="暂无商品">
          {(items) => (
            <ScrollView
              contentContainerStyle={looks.cards}
              role="list"
              keyboardShouldPersistTaps="handled"
              automaticallyAdjustKeyboardInsets
            >
              {items.map((item) => (
                <StaffCartItemRow
                  key={keyOf(item)}
                  item={item}
                  quantity={quantityOf(state, item)}
                  deleteShow={deleteShow}
                  isEditMode={isEditMode}
                  onToggleSelect={cart.toggleSelect}
                  onDeleteItem={askAboutOne}
                  onSetEditingState={cart.setQuantity}
                />
              ))}
            </ScrollView>
          )}
        </Loaded>
      </View>
      <View style={looks.bar}>
        <SelectMark
          label="全选"
          showsLabel
          checked={isSelectAll(state)}
          onPress={cart.toggleSelectAll}
        />
        <View style={styles.middle}>
          {deleteShow ? (
            <TextLink
              text="清空商品"
              onPress={askAboutMany('确定要清空购物车吗？', state.cartInfo)}
            />
          ) : (
            // An unknown cart is no empty one.
            state.load === 'there' && <Totals {...totals} />
          )}
        </View>
        <WideButton
          title={deleteShow ? '删除' : '结算'}
          onPress={
            deleteShow ? askAboutMany('确定要删除选中的商品吗？', selectedOf(state)) : settle
          }
          containerStyle={styles.button}
        />
      </View>
      {deletion && <DeleteDialog {...deletion} onClose={closeDialog} />}
    </View>
  );
}

/**
 * The points are left out at 0, but the price is always shown, with 0.5 as ¥0.50. `accessible`
 * makes a screen reader take the amounts as one item.
 */
const Totals = ({ totalPoint, totalPrice, selectedCount }: ReturnType<typeof calculateTotal>) => (
  <View style={looks.row} accessible>
    <Text style={looks.text}>合计:</Text>
    <View style={styles.amounts}>
      {totalPoint > 0 && <Text style={looks.price}>{totalPoint}积分</Text>}
      <Text style={looks.price}>¥{totalPrice.toFixed(2)}</Text>
      <Text style={looks.note}>已选{selectedCount}件商品</Text>
    </View>
  </View>
);

/**
 * Only cancelling and the dialog's own way out call `onClose`; after a confirmation, `onConfirm`
 * decides when to close.
 */
const DeleteDialog = ({ question, onConfirm, onClose }: Deletion & { onClose: () => void }) => (
  <CentredDialog label={question} onClose={onClose} hasWayOut>
    <Text style={dialogLooks.title}>{question}</Text>
    <View style={looks.row}>
      <WideButton title="取消" onPress={onClose} plain fills />
      <WideButton title="确定" onPress={onConfirm} fills />
    </View>
  </CentredDialog>
);

/**
 * `middle` takes the free width, so the button stays at the end whether totals, a link or nothing
 * stands before it.
 */
const styles = StyleSheet.create({
  title: { flex: 1, fontSize: s(16), fontWeight: 'bold', textAlign: 'center' },
  pieces: { fontSize: s(12), fontWeight: 'normal' },
  middle: { flex: 1, alignItems: 'flex-end' },
  amounts: { alignItems: 'flex-end' },
  button: { minWidth: s(96), alignSelf: 'center' },
});
