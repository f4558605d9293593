import type { OfflineTakeCode } from '@/api/missionRecords';
import { pickUpNotice } from '@/missions/pickUp';

import { NO_CODE, type CodeDialog } from './prizeActions';

/** For campaigns that open no dialog on an answer without data. */
export async function ifAnswered(asking: Promise<CodeDialog | undefined>) {
  const dialog = await asking;
  return dialog?.code === NO_CODE ? undefined : dialog;
}

/** For `noticeOf`: whatever has become of the gift, only a code without a text is not drawn. */
export const noticeOfText = ({ takeRelTypeName }: OfflineTakeCode) =>
  takeRelTypeName ? undefined : '请重试 ';

export const noticeOfStatusOrText = (code: OfflineTakeCode) =>
  pickUpNotice(code) ?? noticeOfText(code);
