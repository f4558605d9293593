import { showDialog, type Dialog, type DialogHandle } from '@/components/overlay/dialog';
import { showProgressLater } from '@/components/overlay/progress';

/** Work that ends sooner needs no progress: it would flash, and take a blind rider elsewhere. */
const QUICK_MS = 400;

interface Box {
  close(): void;
}

/**
 * What a code screen lays over itself, since its codes are asked for while the rider does other
 * things: nothing appears while another screen is in front, and everything goes when one comes. A
 * `ScreenLife` would keep its dialogs for the rider's return, who has perhaps settled by then what the
 * last answer had to ask.
 */
export class CodeScreen {
  private inFront = false;
  private dialog: DialogHandle | undefined;
  private hindrance: DialogHandle | undefined;
  private readonly progress = new Set<Box>();

  /** In front: until `leave`, what is asked for shows. */
  enter = (): void => {
    this.inFront = true;
  };

  leave = (): void => {
    this.inFront = false;
    this.dismiss();
    this.progress.forEach((box) => box.close());
  };

  isInFront = (): boolean => this.inFront;

  /** One at a time: while a dialog waits for the rider, further ones are dropped. */
  ask = (dialog: Dialog): void => {
    if (!this.inFront || this.dialog?.isOpen()) return;
    this.dialog = showDialog(dialog);
  };

  dismiss = (): void => this.dialog?.close();

  /** As `ask`, for what keeps a code away: it goes when one comes after all. */
  hinder = (dialog: Dialog): void => {
    if (this.dialog?.isOpen()) return;
    this.ask(dialog);
    this.hindrance = this.dialog;
  };

  /** A code is there: nothing that was asked in its place may cover it. */
  clear = (): void => this.hindrance?.close();

  /** Shows `text` after a moment, until `work` has ended, well or not. */
  withProgress = async <T>(text: string, work: Promise<T>): Promise<T> => {
    if (!this.inFront) return work;
    const box = { close: showProgressLater(text, QUICK_MS) };
    this.progress.add(box);
    try {
      return await work;
    } finally {
      box.close();
      this.progress.delete(box);
    }
  };
}
