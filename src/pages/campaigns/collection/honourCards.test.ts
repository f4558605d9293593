/*
 * Checks which label and route `cardButton` gives for owned, open, ended and unreadable cards.
 */
import { cardButton } from './honourCards';

/**
 * Months count from 0, so this is 5 May 2025, 08:00 local time. An `endDay` of `2025-05-05` is
 * over by then, while 09:00 that day is still an hour off.
 */
const now = new Date(2025, 4, 5, 8).getTime();
const content = (endDay?: string, name = 'LabourPage') => JSON.stringify({ name, endDay });

test.each([
  [1, content('2020-01-01'), '查看奖励', 'CollectionHallDetailPage'],
  ['0', content('2025-05-06'), '参与活动', 'LabourPage'],
  ['0', content('2025-05-05 09:00:00'), '参与活动', 'LabourPage'],
  ['0', content('2025-05-05'), '活动结束', undefined],
  ['0', content(), '活动结束', undefined],
  ['0', content('2025-05-06', 'NoPage'), '活动结束', undefined],
  [null, '{', '活动结束', undefined],
])('a card with hasCard %j and %s: %s', (hasCard, text, label, route) => {
  const button = cardButton(
    { name: '卡', hasCard, content: text },
    now,
    (name) => name === 'LabourPage',
  );
  expect([button.label, button.target?.name]).toEqual([label, route]);
});
