import { showDialog, type Dialog, type DialogHandle } from '@/components/overlay/dialog';
import { splashScreen } from '@/platform/splashScreen';

let shown: DialogHandle | undefined;

/** The dialog that keeps the rider at the gates; there is one at most. */
export const gateDialog = {
  show(dialog: Dialog): void {
    splashScreen.hide();
    gateDialog.close();
    shown = showDialog(dialog);
  },

  close(): void {
    shown?.close();
    shown = undefined;
  },
};
