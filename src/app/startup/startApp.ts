import { splashScreen } from '@/platform/splashScreen';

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

/** Runs once, when the app's root mounts. Its listeners stay for the life of the process. */
export function startApp(): void {
  splashScreen.keep();
  void passGates();
  eventBus.addListener('goBackAgree', () => void passGates());
  eventBus.addListener('goBackAgreeTwo', () => void checkAgreementUpdates('2'));
}
