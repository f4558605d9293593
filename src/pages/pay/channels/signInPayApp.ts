import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import { payApps, type Agreement, type PayApp, type PayAppResult } from '@/platform/payApps';

export const SIGNING = '签约中';

/** How long a server may need to hear of a signing from the pay app. */
export const SIGNING_SETTLE_MS = 8000;

/** What the rider is told of an agreement that was not signed; of Alipay's, nothing. */
export function whyUnsigned(app: PayApp, { outcome, answer }: PayAppResult, os = OS) {
  if (outcome === 'done' || outcome === 'dropped' || app === 'alipay') return undefined;
  if (app === 'douyin') return outcome === 'missing' ? undefined : '签约失败';
  if (outcome === 'refused' && os === 'ios') return undefined;
  const reason = (answer as { errStr?: string } | null | undefined)?.errStr ?? '';
  return `开通失败${reason}`;
}

export function tellUnsigned(app: PayApp, result: PayAppResult): void {
  const reason = whyUnsigned(app, result);
  // The toast about a missing app is still on view.
  const tell = result.outcome === 'missing' ? toastUtil.afterwards : toastUtil.message;
  if (reason) tell(reason);
}

/**
 * Has the agreement signed in its pay app, and tells a failure. Ends as soon as nobody need wait for
 * that app: `onSigned` may follow much later, or never.
 */
export async function signInPayApp(
  screen: ScreenLife,
  agreement: Agreement | undefined,
  onSigned: () => unknown,
  settleMs = SIGNING_SETTLE_MS,
): Promise<void> {
  if (!agreement) return;
  const { app } = agreement;
  async function take(result: PayAppResult): Promise<void> {
    if (result.outcome !== 'done') return tellUnsigned(app, result);
    await screen.withProgress(SIGNING, screen.wait(settleMs));
    onSigned();
  }
  await new Promise<void>(
    (taken) => void payApps.sign(agreement, screen.closing, taken).then(take),
  );
}
