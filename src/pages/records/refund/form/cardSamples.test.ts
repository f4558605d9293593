/*
 * Runs `askCardSamples` against the test gateway and checks the order of the ids it gives, or the
 * message it fails with.
 */
import { connectGateway } from '../../../../../gateway/createGateway';

import { askCardSamples } from './cardSamples';

/**
 * Id 2 has no `sort` and counts as 0, so it leads; 3 and 4 tie and keep their order.
 */
const unsorted = [{ id: 1, sort: 2 }, { id: 2 }, { id: 3, sort: 1 }, { id: 4, sort: 1 }];

test.each([
  [{ data: unsorted }, [2, 3, 4, 1]],
  [{ data: {} }, []],
  [{ code: '6006' }, '加载失败'],
  [{ code: '5000' }, '网络异常，请稍后重试'],
])('samples after answer %#', async (answer, expected) => {
  connectGateway().next('/ewm-card/appRecord/refund/queryRefundCardDemo', answer);
  const asked = askCardSamples().then(
    (samples) => samples.map(({ id }) => id),
    ({ message }: Error) => message,
  );
  expect(await asked).toEqual(expected);
});
