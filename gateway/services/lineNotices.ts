/*
 * Serves notices about changes on bus lines, a page at a time, from a list built once when the
 * module loads. Their dates count back from a fixed day, not from today.
 */
import dayjs from 'dayjs';

import { lines } from '../city/plan';
import type { Call, Service } from '../service';

const changes = [
  ['临时改道', '因道路施工，车辆临时绕行文化路，途经站点不变。'],
  ['站点迁移', '市民广场站临时向东迁移50米，请留意现场指示牌。'],
  ['末班车延时', '大型活动期间末班车延时30分钟，具体以现场发车为准。'],
  ['班次调整', '即日起早晚高峰加密班次，平峰间隔约10分钟。'],
];

const COUNT = 23;
const newest = dayjs('2025-03-04 09:00:00');

/** One every three days, newest first. */
const notices = Array.from({ length: COUNT }, (_, index) => {
  // Both lists start over when they run out, so notice 5 takes changes[1].
  const [what, text] = changes[index % changes.length]!;
  const { number } = lines[index % lines.length]!;
  return {
    title: `${number}路${what}`,
    content: `<p>${text}</p><p>给您带来的不便，敬请谅解。</p>`,
    createTime: newest.subtract(3 * index, 'day').format('YYYY-MM-DD HH:mm:ss'),
  };
});

/**
 * Pages count from 1. Page 3 of size 10 slices 20 to 30 and gets the last 3 of 23.
 */
function page({ data }: Call) {
  const [size, number] = [Number(data.pageSize), Number(data.page)];
  return { total: COUNT, records: notices.slice((number - 1) * size, number * size) };
}

export const lineNotices: Service = { '/lineSiteAdjust/v1/getUserMsg': page };
