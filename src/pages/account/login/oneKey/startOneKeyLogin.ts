/*
 * Prepares the carrier's login and opens its page, or explains by dialog why it can't. isWanted is
 * asked only after the preparation, on success and failure alike, since the rider may leave during
 * the wait. This ends with the page opened; the token comes later through the events of the
 * module.
 */
import { settings } from '@/app/settings/settings';
import { showDialog } from '@/components/overlay/dialog';
import { OneKeyLoginModule } from '@/platform/oneKeyLogin';
import { OS } from '@/platform/os';

import { pageConfig } from './pageConfig';

/** The carrier's reason, which comes as JSON text; nothing where that is unreadable. */
function reasonOf(failure: unknown): string | undefined {
  try {
    // A failure without a message is read as {}, which gives an empty reason rather than
    // undefined. Plain text such as "timeout" makes JSON.parse throw.
    const { msg = '' } = JSON.parse((failure as Error).message || '{}') as { msg?: string };
    return msg;
  } catch {
    return undefined;
  }
}

function tellUnavailable(failure: unknown): void {
  showDialog({
    content: '无法使用手机号码快捷登录功能',
    buttons: [{ text: '确定', primary: true }],
  });
  OneKeyLoginModule.quitLoginPage();
  const reason = reasonOf(failure);
  // Only undefined stops here; an empty reason still gets the second dialog.
  if (reason === undefined) return;
  showDialog({
    title: '快速登录失败',
    content: reason,
    buttons: [{ text: '手动登录', primary: true }],
  });
}

async function prepare(): Promise<void> {
  // Each step waits for the one before, and the first that rejects skips the rest.
  await OneKeyLoginModule.init(settings.oneKeyLogin[OS]);
  await OneKeyLoginModule.checkEnvAvailable();
  await OneKeyLoginModule.prefetch();
  await OneKeyLoginModule.getOperatorType();
}

/** Opens the carrier's login page, unless the rider has gone elsewhere by the time it is ready. */
export async function startOneKeyLogin(isWanted: () => boolean): Promise<void> {
  try {
    await prepare();
  } catch (failure) {
    if (isWanted()) tellUnavailable(failure);
    return;
  }
  if (!isWanted()) return;
  // From here on a failure is only logged, without a dialog.
  try {
    await OneKeyLoginModule.setUIConfig(pageConfig);
    await OneKeyLoginModule.onePass();
  } catch (error) {
    console.warn('The one-key login page did not open', error);
  }
}
