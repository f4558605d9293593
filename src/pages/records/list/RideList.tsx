/*
 * Shows the rides of one source page by page and handles taps on them. `usePages` asks `load` for
 * pages, each row is kept with the time of its request, and `take` passes an unpaid ride to
 * `onRepay` or opens the detail of another. Through `ref` the parent can reload the list and see
 * whether it is loading.
 */
import { useImperativeHandle, type Ref } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { EmptyView } from '@/components/EmptyView';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';

import type { RideListHandle } from '../repayment/Debts';
import type { Repayment } from '../repayment/repayments';

import { RideRow } from './RideRow';
import type { RideSource } from './RideSource';

interface Props {
  /** The same for the list's whole life. */
  source: RideSource;
  onRepay: (repayment: Repayment, askedAt: number) => Promise<void>;
  ref: Ref<RideListHandle>;
}

/** A ride, as its source had it when it was asked. */
interface ListedRide {
  row: unknown;
  askedAt: number;
}

/** The rides of one source. */
export function RideList({ source, onRepay, ref }: Props) {
  const { isOpen } = useScreenLife();

  async function load(page: number): Promise<ListedRide[] | undefined> {
    // Taken before the wait, so it tells when the rows were asked for, not when they came. A
    // failed page stays undefined and is not turned into an empty one.
    const askedAt = Date.now();
    return (await source.load(page, isOpen))?.map((row) => ({ row, askedAt }));
  }

  const pages = usePages(load, { pageSize: source.pageSize });
  useReload(() => void pages.reload());
  // Without a dependency list the handle is made anew on each render, which keeps `isLoading` in
  // step with the state.
  useImperativeHandle(ref, () => ({ reload: pages.reload, isLoading: pages.state === 'loading' }));

  async function take({ row, askedAt }: ListedRide): Promise<void> {
    const repayment = source.repayment(row);
    const detail = source.detail(row);
    // Paying comes before the detail. A ride with neither does nothing when tapped.
    if (repayment) await onRepay(repayment, askedAt);
    else if (detail) routerHelper.navigate(detail);
  }

  function drawRow(ride: ListedRide) {
    const { row } = ride;
    const rating = source.rating?.(row);
    return (
      <RideRow
        lines={source.lines(row)}
        onPress={() => take(ride)}
        onRate={rating && (() => routerHelper.navigate(rating))}
      />
    );
  }

  return (
    <PagedList
      pages={pages}
      // A ride and its refund may have the same id.
      keyOf={(_, index) => String(index)}
      renderRow={drawRow}
      empty={<EmptyView title="暂无乘车记录" />}
    />
  );
}
