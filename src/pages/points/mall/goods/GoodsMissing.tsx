import { EmptyView } from '@/components/EmptyView';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';

import type { GoodsOffer } from './GoodsOffer';

/** Stands on the screen of one of the goods until they are there. */
export function GoodsMissing({ model }: { model: GoodsOffer }) {
  if (model.goodsId == null) return <EmptyView title="暂无商品" />;
  return model.current().hasFailed ? <LoadFailure onReload={model.load} /> : <LoadingView />;
}
