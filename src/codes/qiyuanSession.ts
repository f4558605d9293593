import dayjs from 'dayjs';

import { getQiyuanToken, type QiyuanSession } from '@/api/cardRelays';
import { deleteKeys } from '@/app/session';
import { store } from '@/app/store';
import { REFUSED_SESSION, type QiyuanChannels } from '@/platform/qiyuan/QiyuanSdk';
import { QiyuanTools } from '@/platform/QiyuanTools';
import { parseRecord } from '@/utils/parseRecord';

/** The operator, as the SDK knows it. */
const MERCHANT_ID = '92834609';

/** A session is used again for so long. */
const KEPT_DAYS = 25;

/** The session that the phone keeps, whatever its age. */
export const storedSession = async (): Promise<QiyuanSession | undefined> =>
  parseRecord<{ data: QiyuanSession }>(await store.get('QYData')).data;

async function freshSession(today: string): Promise<QiyuanSession | undefined> {
  const age = dayjs(today).diff(await store.get('nowFormat'), 'day');
  return age < KEPT_DAYS ? storedSession() : undefined;
}

async function fetchSession(today: string, isCurrent: () => boolean): Promise<QiyuanSession> {
  const { data: answer, message } = await getQiyuanToken();
  if (!answer?.token) throw new Error(message ?? '');
  const { codePlatform, issureCode, token, qiyuanUserId } = answer;
  const data = { codePlatform, issureCode, token, qiyuanUserId };
  if (isCurrent()) {
    await store.save('QYData', JSON.stringify({ data }));
    await store.save('nowFormat', today);
  }
  return data;
}

/** Hands the rider over to the SDK. */
export async function handRiderToQiyuan(isCurrent: () => boolean): Promise<QiyuanSession> {
  const today = dayjs().format('YYYY-MM-DD');
  const session = (await freshSession(today)) ?? (await fetchSession(today, isCurrent));
  const rider = await store.get('userInfo');
  QiyuanTools.initSDK(rider?.loginName ?? '', session.qiyuanUserId, MERCHANT_ID, session.token);
  return session;
}

interface Opened {
  session: QiyuanSession;
  channels: QiyuanChannels | null;
}

/** What each screen does before it can use the SDK of 岐原; made anew for each visit. */
export function qiyuanSession() {
  let mayRenew = true;

  /**
   * Opens the rider's session and asks for the pay channels. A session that the SDK refuses is
   * renewed, once in a visit. Nothing is kept of an answer that is no longer current.
   */
  async function open(isCurrent: () => boolean): Promise<Opened> {
    const session = await handRiderToQiyuan(isCurrent);
    const channels = await QiyuanTools.getPayChannel_QY();
    if (channels !== REFUSED_SESSION || !mayRenew || !isCurrent()) return { session, channels };
    mayRenew = false;
    await deleteKeys(['QYData', 'nowFormat']);
    return open(isCurrent);
  }

  return { open };
}
