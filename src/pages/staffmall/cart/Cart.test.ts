/*
 * Runs the cart against faked server calls, through totals, reloads, saves, refusals and
 * deletions. `openCart` gives a test a loaded cart of three selected entries; the test then
 * overrides single mocks to make a call hang, fail or answer differently. The entries are shared
 * between tests, which works because the cart copies them instead of changing them.
 */
import type { CartEntry, MallSku } from '@/api/mallRecords';

import { typedQuantity } from '../Stepper';

import { calculateTotal } from './calculateTotal';
import { Cart, keyOf, listOf } from './Cart';

const entry = (priceSkuNo: string, buyCount: number, cost?: Partial<MallSku>): CartEntry => ({
  goods: { skuNo: priceSkuNo, priceSkuNo, priceType: 3, ...cost },
  buyCount,
});

/**
 * Prices come as a number and as a string, and `c` has no price or points at all.
 */
const [a, b, c] = [
  entry('a', 3, { price: 0.1, point: '150' }),
  entry('b', 1, { price: '0.2' }),
  entry('c', 2),
];

async function openCart() {
  const calls = {
    list: jest.fn(async (): Promise<CartEntry[] | undefined> => [a, b, c]),
    save: jest.fn(async (_key: string, _count: number) => true),
    remove: jest.fn(async () => true),
    removeAll: jest.fn(async () => true),
  };
  const cart = new Cart(calls);
  await cart.load();
  // Reads the state afresh, since the cart replaces an entry when it changes.
  const item = (at: number) => cart.current().cartInfo[at]!;
  return { cart, calls, item };
}

it('adds up what is selected, and keeps selection and edits through a reload', async () => {
  const { cart, calls, item } = await openCart();
  // 3 × 0.1 + 1 × 0.2 gives 0.5, and 3 × 150 gives 450; `c` adds only its 2 pieces.
  expect(calculateTotal(cart.current())).toEqual({
    pieces: 6,
    selectedCount: 3,
    totalPrice: 0.5,
    totalPoint: 450,
  });

  cart.toggleSelect(item(0));
  cart.setQuantity(b, 4);
  calls.list.mockResolvedValue([a, b, entry('new', 1, { point: 7 })]);
  await cart.load();
  // `a` is deselected and `c` is gone: 3 + 4 + 1 pieces, 4 × 0.2 for `b`, and 7 points for the new
  // entry.
  expect(calculateTotal(cart.current())).toEqual({
    pieces: 8,
    selectedCount: 2,
    totalPrice: 0.8,
    totalPoint: 7,
  });
});

it('is not empty because it could not be loaded', async () => {
  const { cart, calls } = await openCart();
  calls.list.mockResolvedValue(undefined);
  await cart.load();
  expect(listOf(cart.current())).toMatchObject({ value: [a, b, c] });

  const lost = new Cart({ ...calls, list: async () => undefined });
  await lost.load();
  expect(listOf(lost.current()).state).toBe('failed');
});

it('saves what has changed in turn, and takes no edit or second order meanwhile', async () => {
  const { cart, calls } = await openCart();
  let answer = (_: boolean) => {};
  calls.save.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  cart.setQuantity(a, 1);
  // `b` already has 1, so this edit needs no call.
  cart.setQuantity(b, 1);
  cart.setQuantity(c, 5);

  const settling = cart.settle();
  // `settle` has already run as far as the hanging save, so this edit is ignored.
  cart.setQuantity(b, 9);
  expect(cart.current().editingItems?.b).toBe(1);
  expect(await cart.settle()).toEqual([]);
  expect(calls.save).toHaveBeenCalledTimes(1);

  calls.list.mockResolvedValue(undefined);
  answer(true);
  expect((await settling).map(({ buyCount }) => buyCount)).toEqual([1, 1, 5]);
  expect(calls.save.mock.calls).toEqual([
    ['a', 1],
    ['c', 5],
  ]);
});

it("saves nothing more once the edits' rider has left", async () => {
  const { cart, calls } = await openCart();
  cart.setQuantity(a, 1);
  cart.setQuantity(b, 2);
  calls.save.mockImplementationOnce(async () => {
    cart.dropEdits();
    return false;
  });
  expect(await cart.settle()).toEqual([]);
  await cart.saveEditingItems();
  expect(calls.save).toHaveBeenCalledTimes(1);
});

// The refused entry blocks the order only while it is selected; the quantity of `b` is saved
// either way.
it.each([
  ['selected', []],
  ['not selected', ['b', 'c']],
])('after a refused quantity that is %s, orders %j', async (selection, ordered) => {
  const { cart, calls, item } = await openCart();
  if (selection !== 'selected') cart.toggleSelect(item(0));
  calls.save.mockResolvedValueOnce(false);
  cart.setQuantity(a, 1);
  cart.setQuantity(b, 2);
  expect((await cart.settle()).map(keyOf)).toEqual(ordered);
  expect(calls.save).toHaveBeenCalledTimes(2);
});

it('deletes once, and shows nothing deleted when the reload fails', async () => {
  const { cart, calls } = await openCart();
  calls.list.mockResolvedValue(undefined);
  // The first call sets its flag before it waits, so the second is turned down at once.
  expect(await Promise.all([cart.deleteGoods([a, b]), cart.deleteGoods([a, b])])).toEqual([
    true,
    false,
  ]);
  expect(cart.current().cartInfo.map(keyOf)).toEqual(['c']);
});

it('reads a typed quantity', () => {
  // '0' falls back to 1 as '' does, but '-3' parses to a negative number and is ignored.
  expect(['12', '2.9', '', 'x', '0', '-3'].map(typedQuantity)).toEqual([12, 2, 1, 1, 1, undefined]);
});
