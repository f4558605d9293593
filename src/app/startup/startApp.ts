import { eventBus } from '../eventBus';

import { checkAgreementUpdates } from './checkAgreementUpdates';
import { runConsentGate } from './runConsentGate';

let atGate = false;

/** Coming back to the start picture tells so more than once; the gate asks once. */
async function passGates(): Promise<void> {
  if (atGate) return;
  atGate = true;
  try {
    await runConsentGate();
  } finally {
    atGate = false;
  }
}

/** Runs when the app's root mounts. Returns what ends its listening. */
export function startApp(): () => void {
  void passGates();
  const subscriptions = [
    eventBus.addListener('goBackAgree', () => void passGates()),
    eventBus.addListener('goBackAgreeTwo', () => void checkAgreementUpdates()),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
