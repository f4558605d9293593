import { answerOf, dataOr } from '@/api/endpoint';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { getLineSiteInfoByLineId, getLineSiteNotes } from '@/api/lineData';
import type { LineDetail } from '@/api/lineRecords';
import { storage } from '@/platform/storage';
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

/**
 * One direction of a line, with the notes on its stations. Where the service can't be had, it is the
 * line as the phone saw it last. `isWanted` tells whether anybody still waits for it.
 */
export async function loadLine(
  { lineUuid, lineNum }: Partial<LineRef>,
  direction: LineDirection,
  isWanted: () => boolean,
): Promise<LineDetail | undefined> {
  const copyKey = lineUuid && inDirection(lineUuid, direction);
  const asked = copyKey ? { lineUuid: copyKey } : { lineId: lineNum || '1', upDownType: direction };

  const answer = await answerOf(getLineSiteInfoByLineId(asked));
  if (!isWanted()) return undefined;
  if (answer?.code !== SUCCESS || !answer.data) return copyKey ? readCopy(copyKey) : undefined;

  const notes = await dataOr(getLineSiteNotes(asked), []);
  if (!isWanted()) return undefined;
  const line = { ...answer.data, statList: withNotes(answer.data.statList ?? [], notes) };
  if (copyKey) await saveCopy(copyKey, { ...answer, data: line });
  return line;
}
