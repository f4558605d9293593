import type { CartEntry } from '@/api/mallRecords';
import type { LoadState } from '@/components/loaded/useLoad';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import type { cartCalls } from './cartCalls';

export type StaffCartItem = CartEntry & { isSelect: boolean };

export interface CartState {
  /** Of the list: a refresh that fails changes nothing. */
  load: LoadState<unknown>['state'];
  cartInfo: StaffCartItem[];
  /** Quantities that the server has not heard of, by `priceSkuNo`. Missing outside edit mode. */
  editingItems?: Record<string, number>;
}

export const listOf = ({ load, cartInfo }: CartState): LoadState<StaffCartItem[]> =>
  load === 'there' ? { state: load, value: cartInfo } : { state: load };

export const keyOf = ({ goods }: CartEntry): string => goods.priceSkuNo;

export const quantityOf = ({ editingItems }: CartState, item: CartEntry): number =>
  editingItems?.[keyOf(item)] ?? (item.buyCount || 1);

export const selectedOf = ({ cartInfo }: CartState) => cartInfo.filter(({ isSelect }) => isSelect);

export const isSelectAll = ({ cartInfo }: CartState) => cartInfo.every(({ isSelect }) => isSelect);

/** A working copy of the server's cart, with what is selected and what is still to be saved. */
export class Cart extends Observed<CartState> {
  private readonly loads = new Latest();
  private saving?: Promise<string[]>;
  private isRemoving = false;

  constructor(private readonly calls: typeof cartCalls) {
    super({ load: 'loading', cartInfo: [] });
  }

  isSaving = (): boolean => !!this.saving;

  /** What was not selected stays so; what is new arrives selected. */
  load = async (): Promise<void> => {
    const isCurrent = this.loads.begin();
    if (this.current().load === 'failed') this.set({ load: 'loading' });
    const entries = await this.calls.list();
    if (!isCurrent()) return;
    if (!entries) return this.current().load === 'there' ? undefined : this.set({ load: 'failed' });
    const cartInfo = entries.map((entry) => ({
      ...entry,
      isSelect: this.find(keyOf(entry))?.isSelect ?? true,
    }));
    this.set({ load: 'there', cartInfo });
  };

  toggleSelect = (item: StaffCartItem): void =>
    this.change(keyOf(item), { isSelect: !item.isSelect });

  toggleSelectAll = (): void => {
    const isSelect = !isSelectAll(this.current());
    this.set({ cartInfo: this.current().cartInfo.map((item) => ({ ...item, isSelect })) });
  };

  /** Begins edit mode, which only a save ends. */
  setQuantity = (item: CartEntry, count: number): void => {
    if (this.saving) return;
    this.set({ editingItems: { ...this.current().editingItems, [keyOf(item)]: count } });
  };

  /** They were the last rider's: saved later, they would change the next one's cart. */
  dropEdits = (): void => this.set({ editingItems: undefined });

  /** Gives the entries that could not be saved. Whoever asks during a save waits for that one. */
  saveEditingItems(): Promise<string[]> {
    const { editingItems } = this.current();
    if (!editingItems) return Promise.resolve([]);
    this.saving ??= this.saveInTurn(editingItems).finally(() => (this.saving = undefined));
    return this.saving;
  }

  /** The entries to order; none where the server does not hold the quantities that were shown. */
  async settle(): Promise<StaffCartItem[]> {
    if (this.saving || selectedOf(this.current()).length === 0) return [];
    const unsaved = await this.saveEditingItems();
    const selected = selectedOf(this.current());
    return selected.some((item) => unsaved.includes(keyOf(item))) ? [] : selected;
  }

  deleteGood = (item: CartEntry) => this.remove([item], () => this.calls.remove(keyOf(item)));

  deleteGoods = (items: CartEntry[]) =>
    this.remove(items, () => this.calls.removeAll(items.map(keyOf)));

  close(): void {
    this.loads.close();
  }

  private async saveInTurn(editingItems: Record<string, number>): Promise<string[]> {
    // A list that is under way still has the old quantities.
    this.loads.cancel();
    const unsaved: string[] = [];
    for (const [key, buyCount] of Object.entries(editingItems)) {
      const item = this.find(key);
      if (!item || item.buyCount === buyCount) continue;
      const isWanted = this.current().editingItems === editingItems;
      if (isWanted && (await this.calls.save(key, buyCount))) this.change(key, { buyCount });
      else unsaved.push(key);
    }
    this.set({ editingItems: undefined });
    if (this.loads.isOpen()) void this.load();
    return unsaved;
  }

  /** Says whether they are gone. */
  private async remove(items: CartEntry[], call: () => Promise<boolean>): Promise<boolean> {
    if (this.isRemoving || items.length === 0) return false;
    this.isRemoving = true;
    const isDone = await call();
    this.isRemoving = false;
    if (!isDone || !this.loads.isOpen()) return false;
    const gone = items.map(keyOf);
    this.set({ cartInfo: this.current().cartInfo.filter((item) => !gone.includes(keyOf(item))) });
    void this.load();
    return true;
  }

  private find = (key: string) => this.current().cartInfo.find((item) => keyOf(item) === key);

  private change(key: string, more: Partial<StaffCartItem>): void {
    const cartInfo = this.current().cartInfo.map((item) =>
      keyOf(item) === key ? { ...item, ...more } : item,
    );
    this.set({ cartInfo });
  }
}
