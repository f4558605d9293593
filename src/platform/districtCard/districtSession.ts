import { answerOf } from '@/api/answers';
import { getXiwanToken } from '@/api/cardRelays';
import { SUCCESS } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { parseRecord } from '@/utils/parseRecord';

import { device } from '../device';

import type { DistrictCardSdk, DistrictStatus } from './DistrictCardSdk';

type Sdk = Pick<DistrictCardSdk, 'setUserInfo'>;

interface Renewal {
  /** Whether the caller still wants it. */
  isCurrent: () => boolean;
  /** The district has given a session; the SDK does not have it yet. */
  onGranted?: () => void;
  /** The gateway answered, with neither a session nor the district's refusal. */
  onNoSession?: (message?: string) => void;
}

/** Fetches a new session, stores it and hands it to the SDK. Says whether the SDK has it now. */
export async function renewDistrictSession(sdk: Sdk, renewal: Renewal): Promise<boolean> {
  const answer = await answerOf(getXiwanToken({ udid: await device.uniqueId() }));
  if (!answer || !renewal.isCurrent()) return false;
  const { code, message, data } = answer;
  if (code !== SUCCESS || !data) {
    renewal.onNoSession?.(message ?? undefined);
    return false;
  }
  if (data.code) {
    const { msg } = parseRecord<{ msg: string }>(data.message);
    if (msg) toastUtil.message(msg);
    return false;
  }

  renewal.onGranted?.();
  // Before the SDK hears of the session: on iPhones it looks here for the rider.
  await store.save('xiwanTkInfo', { token: data.token, xiwanUserId: data.xiwanUserId });
  await new Promise((resolve) => sdk.setUserInfo(data.token, resolve));
  return renewal.isCurrent();
}

/**
 * Asks the SDK as the rider. A session that is missing or has expired is renewed, once; where that
 * fails there is no answer.
 */
export async function askInDistrictSession<Answer extends DistrictStatus>(
  sdk: Sdk,
  ask: () => Promise<Answer | undefined>,
  { isCurrent, renewsExpired = true }: Pick<Renewal, 'isCurrent'> & { renewsExpired?: boolean },
): Promise<Answer | undefined> {
  if (await store.get('xiwanTkInfo')) {
    const answer = await ask();
    if (!renewsExpired || !sameCode(answer?.status, '40003')) return answer;
  }
  return isCurrent() && (await renewDistrictSession(sdk, { isCurrent })) ? ask() : undefined;
}
