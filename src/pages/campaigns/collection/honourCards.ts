/*
 * Loads the honour cards and works out what each offers the rider. An owned card leads to its own
 * view, any other to the campaign named in its `content`, as long as that is open.
 */
import dayjs from 'dayjs';

import { answerOf, listIn } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import type { HonourCard } from '@/api/missionRecords';
import { queryHonourCard } from '@/api/missions';
import { sameCode } from '@/api/numeric';
import type { Target } from '@/app/navigation/routerHelper';
import { formatTime } from '@/utils/formatTime';
import { parseRecord } from '@/utils/parseRecord';

/** One call gives them all. Nothing where it failed. */
export async function loadCards(): Promise<HonourCard[] | undefined> {
  const answer = await answerOf(queryHonourCard());
  if (!answer?.code) return undefined;
  // Another code gives an empty list, unlike a failed call, which gives nothing.
  return answer.code === SUCCESS ? listIn(answer.data) : [];
}

export const isOwned = ({ hasCard }: HonourCard): boolean => sameCode(hasCard, 1);

export const receivedLine = ({ insertTime }: HonourCard): string =>
  `获得时间：${formatTime(insertTime, 'YYYY年MM月DD日 HH:mm')}`;

/** A card's button and where it leads. An `endDay` without a time ends at that day's first moment. */
export function cardButton(
  card: HonourCard,
  now: number,
  knows: (route: string) => boolean,
): { label: string; target?: Target } {
  if (isOwned(card))
    return {
      label: '查看奖励',
      target: { name: 'CollectionHallDetailPage', params: { item: card } },
    };
  const { name = '', endDay } = parseRecord<{ name: string; endDay: string }>(card.content);
  // `null` matters for a missing `endDay`: dayjs reads `undefined` as the present moment but
  // `null` as an invalid date, whose value is NaN. No comparison with NaN holds, so the campaign
  // counts as ended.
  const isOpen = now < dayjs(endDay ?? null).valueOf() && knows(name);
  return isOpen ? { label: '参与活动', target: { name } as Target } : { label: '活动结束' };
}
