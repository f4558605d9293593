import { showDialog, type Dialog } from '@/components/overlay/dialog';
import { splashScreen } from '@/platform/splashScreen';

let closeShown = (): void => {};

/** The dialog that keeps the rider at the gates; there is one at most. */
export const gateDialog = {
  /** `onGiveWay` runs when it closes for the next one, or for an article. */
  show(dialog: Dialog, onGiveWay: () => void): void {
    splashScreen.hide();
    gateDialog.close();
    const { close } = showDialog(dialog);
    closeShown = () => {
      close();
      onGiveWay();
    };
  },

  close: (): void => closeShown(),
};
