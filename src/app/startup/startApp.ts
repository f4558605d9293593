import { eventBus } from '../eventBus';

import { checkAgreementUpdates } from './checkAgreementUpdates';
import { runConsentGate } from './runConsentGate';

/** Runs when the app's root mounts. Returns what ends its listening. */
export function startApp(): () => void {
  let run: Promise<void> | undefined;
  // Coming back to the start picture tells so more than once; the gate asks once.
  const passGates = () => void (run ??= runConsentGate().finally(() => (run = undefined)));

  passGates();
  const subscriptions = [
    eventBus.addListener('goBackAgree', passGates),
    eventBus.addListener('goBackAgreeTwo', () => void checkAgreementUpdates()),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
