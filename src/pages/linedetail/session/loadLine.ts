import { answerOf, dataOr } from '@/api/answers';
import { RequestFailure, type ResponseEnvelope, SUCCESS } from '@/api/envelope';
import { getLineSiteInfoByLineId, getLineSiteNotes, getNewLineMessage } from '@/api/lineData';
import type { LineDetail } from '@/api/lineRecords';
import { storage } from '@/platform/storage';
import type { Loader } from '@/transit/lineView/lineNews';
import { inDirection, type LineDirection } from '@/transit/records/lineUuid';
import { withNotes } from '@/transit/records/stations';
import { parseRecord } from '@/utils/parseRecord';

import type { LineRef } from '../routes';

type LineAnswer = ResponseEnvelope<LineDetail>;

/** The copy is the service's whole answer, with the notes on their stations. */
const readCopy = async (lineUuid: string) =>
  parseRecord<LineAnswer>(await storage.get(lineUuid)).data ?? undefined;

async function saveCopy(lineUuid: string, answer: LineAnswer): Promise<void> {
  try {
    await storage.set(lineUuid, JSON.stringify(answer));
  } catch (error) {
    console.warn(`No room for a copy of line ${lineUuid}`, error);
  }
}

async function askLine(asked: Parameters<typeof getLineSiteInfoByLineId>[0]) {
  const answer = await getLineSiteInfoByLineId(asked);
  const { code, message, data } = answer;
  if (code !== SUCCESS || !data) throw new RequestFailure(message ?? '', code);
  return { ...answer, data };
}

/**
 * One direction of a line, with the notes on its stations. Where the service can't be had, it is the
 * line as the phone saw it last, or else a failure. `isWanted` tells whether anybody still waits for it.
 */
export async function loadLine(
  { lineUuid, lineNum }: Partial<LineRef>,
  direction: LineDirection,
  isWanted: () => boolean,
): Promise<LineDetail | undefined> {
  const copyKey = lineUuid && inDirection(lineUuid, direction);
  const asked = copyKey ? { lineUuid: copyKey } : { lineId: lineNum || '1', upDownType: direction };

  let answer;
  try {
    answer = await askLine(asked);
  } catch (failure) {
    const copy = copyKey && (await readCopy(copyKey));
    if (copy) return copy;
    throw failure;
  }
  if (!isWanted()) return undefined;

  const notes = await dataOr(getLineSiteNotes(asked), []);
  if (!isWanted()) return undefined;
  const line = { ...answer.data, statList: withNotes(answer.data.statList ?? [], notes) };
  if (copyKey) await saveCopy(copyKey, { ...answer, data: line });
  return line;
}

export const loadNotice: Loader = async (lineUuid) => {
  const answer = await answerOf(getNewLineMessage({ lineId: lineUuid }));
  return answer ? { lineMsg: answer.data?.content ?? '' } : {};
};
