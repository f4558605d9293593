import { imgs } from '@/assets/imgs';

/** What the place of the results says while it has none to show. */
export const resultTexts = {
  searching: '查找中...',
  none: { title: '当前暂无结果', img: imgs.common.null_ic },
  unit: '条结果',
};
