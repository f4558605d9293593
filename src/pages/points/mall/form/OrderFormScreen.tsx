/*
 * Has the server price a cart, takes an address and a note, and places the order. `loadPreview`
 * sends the cart, and from then on both the drawn lines and `submit` read the server's answer
 * instead of the cart. The addresses come from `useAddressBook`, which this screen loads on
 * mounting and hands to `useReload`. `submit` joins lines, address and note, and passes the call
 * to `buildOrder`.
 */
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { successOf } from '@/api/answers';
import { orderBuildMuch, orderConfirmVo } from '@/api/mall';
import type { CartEntry, OrderPreview } from '@/api/mallRecords';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { AddressChooser } from '../addresses/AddressChooser';
import { receiverOf } from '../addresses/addresses';
import { useAddressBook } from '../addresses/useAddressBook';
import { asRider } from '../asRider';
import type { Mall, MallParams } from '../Mall';
import { FactRow } from '../../parts/FactRow';
import { GoodsLine } from '../../parts/GoodsLine';
import { looks } from '../../parts/looks';
import { WideButton } from '../../parts/WideButton';
import { buildOrder } from '../orders/buildOrder';
import { renderAmountText } from '../prices';

/** The keyboard has come up by then. */
const KEYBOARD_MS = 300;

async function loadPreview(cart: CartEntry[] = []): Promise<OrderPreview | undefined> {
  // An empty or absent cart needs no call: it gives a preview that counts as loaded but has no
  // lines.
  if (cart.length === 0) return {};
  // Only the count and the SKU number are sent; amounts held in the cart play no part in the
  // pricing.
  const detailReqList = cart.map(({ buyCount, goods }) => ({
    buyCount,
    priceSkuNo: goods.priceSkuNo,
  }));
  const answer = await successOf(asRider({ detailReqList }).then(orderConfirmVo));
  // Keeps failure and emptiness apart: a failed call gives undefined, a successful one without
  // data an empty preview.
  return answer && (answer.data ?? {});
}

/** Orders goods that go by post. What is ordered is what the server has priced and the rider seen. */
export function OrderFormScreen({
  mall,
  cartInfo,
}: { mall: Mall } & Partial<MallParams['orderForm']>) {
  // The loader keeps its identity while `cartInfo` stays the same; an inline function would be a
  // new one on each render.
  const preview = useLoad(useCallback(() => loadPreview(cartInfo), [cartInfo]));
  const book = useAddressBook();
  // Taken out of `book`, which is a new object on each render: an effect that depended on `book`
  // itself would load again after every render.
  const { load: loadAddresses } = book;
  const screen = useScreenLife();
  // A ref, because typing the note has no need to redraw the screen; it is read when the order is
  // submitted.
  const note = useRef('');
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => loadAddresses(), [loadAddresses]);
  useReload(loadAddresses, { needsLogin: true });

  // Until the preview is there, all three are undefined, which leaves `lines` empty and so keeps
  // `submit` from ordering.
  const { detailList, allPrice, allPoints }: OrderPreview =
    preview.now.state === 'there' ? preview.now.value : {};
  const lines = detailList ?? [];
  const total = renderAmountText(allPrice, allPoints, '');

  const submit = async () => {
    if (!book.chosen) return toastUtil.message('请选择收货地址');
    // With no priced lines a tap loads the preview again instead of ordering, so the rider gets to
    // see the goods and the amount first. It takes another tap to order them.
    if (lines.length === 0) return void (await preview.reload());
    const detailReqList = lines.map(({ buyCount, priceSkuNo }) => ({ buyCount, priceSkuNo }));
    // `receiverOf` copies only the receiver's texts, so the id and the default flag of the address
    // stay out of the order.
    const order = asRider({ detailReqList, ...receiverOf(book.chosen), userNote: note.current });
    const outcome = await buildOrder(mall, screen, order.then(orderBuildMuch), {
      tab: 'posted',
    });
    // Only a refusal is told here; every other outcome passes without a message from this screen.
    if (outcome === 'refused') toastUtil.message('创建订单失败');
  };

  // Taps on buttons inside the scroll view work while the keyboard is up, instead of merely
  // closing it. Focusing the note scrolls to the end, but only after the delay, because before
  // that the keyboard has not yet taken its room. The optional call covers a screen that has gone
  // by then. The amount in the card and the one in the bar are the same string and cannot differ.
  return (
    <View style={looks.page}>
      <MyHeader title="填写订单" />
      <ScrollView
        ref={scrollView}
        contentContainerStyle={looks.cards}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <AddressChooser mall={mall} book={book} />
        <View style={looks.card}>
          <Loaded of={preview} small>
            {() =>
              lines.map(({ priceSkuNo, showImg, goodsName, price, point, buyCount }) => (
                <GoodsLine
                  key={priceSkuNo}
                  picture={showImg?.imgUrl}
                  name={goodsName}
                  amount={renderAmountText(price, point, '免费')}
                  count={buyCount}
                />
              ))
            }
          </Loaded>
          {lines.length > 0 && <View style={looks.divider} />}
          <FactRow label="配送方式：" value="快递配送" />
          <View style={styles.noteRow}>
            <Text style={styles.noteLabel}>买家留言：</Text>
            <TextField
              label="买家留言"
              placeholder="选填：填写内容已和卖家协商确认"
              multiline
              onChangeText={(text) => (note.current = text)}
              onFocus={() => setTimeout(() => scrollView.current?.scrollToEnd(), KEYBOARD_MS)}
              style={styles.note}
            />
          </View>
        </View>
        <View style={looks.card}>
          <FactRow label="商品金额：" value={total} />
        </View>
      </ScrollView>
      <View style={looks.bar}>
        <Text style={[looks.bigPrice, looks.fill, styles.total]}>{total}</Text>
        <WideButton title="提交订单" onPress={submit} containerStyle={styles.submit} />
      </View>
    </View>
  );
}

/**
 * The note is set to the top because Android otherwise centres multiline text vertically in its
 * box.
 */
const styles = StyleSheet.create({
  noteRow: { flexDirection: 'row' },
  noteLabel: { fontSize: s(14), color: colors.secondaryText },
  /** Two lines have room in the largest font, too. */
  note: {
    flex: 1,
    minHeight: s(56),
    fontSize: s(14),
    textAlign: 'right',
    textAlignVertical: 'top',
  },
  total: { fontSize: s(17) },
  submit: { minWidth: s(120) },
});
