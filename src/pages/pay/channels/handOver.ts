import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import { payApps, type Agreement, type PayApp, type PayAppResult } from '@/platform/payApps';

/** How long a server may need to hear of a signing from the pay app. */
export const SETTLE_MS = 8000;
export const SIGNING = '签约中';
export const CANCELLING = '解约中';

/** What the rider is told of an agreement that was not signed; of Alipay's, nothing. */
export function whyUnsigned(app: PayApp, { outcome, answer }: PayAppResult, os = OS) {
  if (outcome === 'done' || outcome === 'dropped' || app === 'alipay') return undefined;
  if (app === 'douyin') return outcome === 'missing' ? undefined : '签约失败';
  if (outcome !== 'refused') return '开通失败';
  const reason = (answer as { errStr?: string } | null)?.errStr ?? '';
  return os === 'android' ? `开通失败${reason}` : undefined;
}

export function tellUnsigned(app: PayApp, result: PayAppResult): void {
  const reason = whyUnsigned(app, result);
  // The toast about a missing app is still on view.
  const tell = result.outcome === 'missing' ? toastUtil.afterwards : toastUtil.message;
  if (reason) tell(reason);
}

/**
 * Has the agreement signed in its pay app, and tells a failure. Ends as soon as that app has it:
 * `onSigned` may follow much later, or never.
 */
export async function handOver(
  screen: ScreenLife,
  agreement: Agreement | undefined,
  onSigned: () => Promise<unknown>,
): Promise<void> {
  if (!agreement) return;
  const take = (result: PayAppResult) =>
    result.outcome === 'done' ? onSigned() : tellUnsigned(agreement.app, result);
  await new Promise<void>(
    (taken) => void payApps.sign(agreement, screen.closing, taken).then(take),
  );
}

/**
 * As `handOver`, for an SDK that leads the rider through Alipay itself. Its answer may never come:
 * the rider's return to the app ends the wait, too.
 */
export const untilBack = (screen: ScreenLife, signing: Promise<void>): Promise<void> =>
  Promise.race([signing, screen.returned()]);
