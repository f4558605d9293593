/*
 * Fetches a line's notice: empty text where the answer has none, an empty object without an
 * answer.
 */
import { answerOf } from '@/api/endpoint';
import { getNewLineMessage } from '@/api/lineData';
import type { Loader } from '@/transit/lineView/lineNews';

export const loadNotice: Loader = async (lineUuid) => {
  const answer = await answerOf(getNewLineMessage({ lineId: lineUuid }));
  return answer ? { lineMsg: answer.data?.content ?? '' } : {};
};
