/*
 * Adds up a cart with its unsaved quantities, so the totals follow an edit at once.
 */
import { quantityOf, selectedOf, type CartState, type StaffCartItem } from './Cart';

/**
 * The result is still in yuan, rounded to two decimals: 0.30000000000000004 becomes 0.3.
 */
const toCents = (yuan: number) => Number(yuan.toFixed(2));

const sum = (items: StaffCartItem[], valueOf: (item: StaffCartItem) => number) =>
  items.reduce((total, item) => total + valueOf(item), 0);

/** What the selected entries cost. `pieces` alone counts the others, too. */
export function calculateTotal(cart: CartState) {
  const selected = selectedOf(cart);
  const count = (item: StaffCartItem) => quantityOf(cart, item);
  // A missing price or point value counts as 0.
  return {
    pieces: sum(cart.cartInfo, count),
    selectedCount: selected.length,
    totalPrice: toCents(
      sum(selected, (item) => toCents((Number(item.goods.price) || 0) * count(item))),
    ),
    totalPoint: sum(selected, (item) => (Math.trunc(Number(item.goods.point)) || 0) * count(item)),
  };
}
