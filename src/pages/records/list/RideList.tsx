import { useImperativeHandle, useRef, type Ref } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { EmptyView } from '@/components/EmptyView';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { useLatest } from '@/utils/latest';

import type { Repayment } from '../repayment/Repayment';

import { RideRow } from './RideRow';
import type { RideSource } from './RideSource';

export interface RideListHandle {
  /** Ends when no answer is out any more. */
  reload(): Promise<void>;
}

interface Props {
  /** The same for the list's whole life. */
  source: RideSource;
  onRepay: (repayment: Repayment) => void;
  ref: Ref<RideListHandle>;
}

/** The rides of one source. */
export function RideList({ source, onRepay, ref }: Props) {
  const { isOpen } = useLatest();
  const newestLoad = useRef<Promise<unknown>>(undefined);
  const pages = usePages((page) => (newestLoad.current = source.load(page, isOpen)), {
    pageSize: source.pageSize,
  });
  useReload(() => void pages.reload());
  useImperativeHandle(ref, () => ({
    async reload() {
      await pages.reload();
      // A pull-down may have taken the reload's place.
      await newestLoad.current;
    },
  }));

  function take(row: unknown): void {
    const repayment = source.repayment(row);
    const detail = source.detail(row);
    if (repayment) onRepay(repayment);
    else if (detail) routerHelper.navigate(detail);
  }

  function drawRow(row: unknown) {
    const rating = source.rating?.(row);
    return (
      <RideRow
        lines={source.lines(row)}
        onPress={() => take(row)}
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
