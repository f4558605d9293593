import { connectGateway } from '../../../../../gateway/createGateway';

import { askCardSamples } from './cardSamples';

const unsorted = [{ id: 1, sort: 2 }, { id: 2 }, { id: 3, sort: 1 }, { id: 4, sort: 1 }];

test.each([
  [{ data: unsorted }, [2, 3, 4, 1], undefined],
  [{ data: {} }, [], undefined],
  [{ code: '6006' }, [], '加载失败'],
  [{ code: '5000' }, [], '网络异常，请稍后重试'],
])('samples after answer %#', async (answer, ids, trouble) => {
  connectGateway().next('/ewm-card/appRecord/refund/queryRefundCardDemo', answer);
  const asked = await askCardSamples();
  expect([asked.samples.map(({ id }) => id), asked.trouble]).toEqual([ids, trouble]);
});
