import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { showDialog, type Dialog, type DialogHandle } from '@/components/overlay/dialog';
import { showProgress } from '@/components/overlay/progress';

/**
 * The life of a screen, for the steps that run on it. What they wait for through it never ends once
 * the screen has closed, so they simply stop there; its boxes and dialogs go with it.
 */
export class ScreenLife {
  private readonly endings = new Set<() => void>();
  private readonly dialogs = new Set<DialogHandle>();
  private isClosed = false;
  private inFront = true;
  private readonly onFront: (() => void)[] = [];
  private readonly closer = new AbortController();

  /** Aborts when the screen closes. */
  readonly closing = this.closer.signal;

  /** `isFocused` knows of a step to another screen before `setInFront` is told. */
  constructor(private readonly isFocused: () => boolean = () => true) {}

  setInFront(inFront: boolean): void {
    this.inFront = inFront;
    this.dialogs.forEach((dialog) => dialog.setAside(!inFront));
    if (inFront) this.onFront.splice(0).forEach((goOn) => goOn());
  }

  isOpen = (): boolean => !this.isClosed;

  /** Whether the screen is open, with no other one over it. */
  isOnTop = (): boolean => !this.isClosed && this.inFront && this.isFocused();

  close(): void {
    this.isClosed = true;
    this.closer.abort();
    this.endings.forEach((end) => end());
  }

  /** The outcome of `work`, while the screen is there to take it. */
  whileOpen<T>(work: Promise<T>): Promise<T> {
    return work.finally(() => (this.isClosed ? new Promise(() => {}) : undefined));
  }

  wait(ms: number): Promise<void> {
    return new Promise((resolve) => {
      const timer = setTimeout(() => {
        end();
        resolve();
      }, ms);
      const end = this.own(() => clearTimeout(timer));
    });
  }

  /** Ends when the rider next comes back from another app. */
  returned(): Promise<void> {
    return new Promise((resolve) => {
      const subscription = eventBus.addListener('upDateTimeOut', () => {
        end();
        resolve();
      });
      const end = this.own(() => subscription.remove());
    });
  }

  /** Shows a progress box. Returns its end. */
  progress(text: string, onBack?: () => void): () => void {
    return this.own(showProgress(text, onBack));
  }

  /** As `whileOpen`, behind a progress box. */
  withProgress<T>(text: string, work: Promise<T>, onBack?: () => void): Promise<T> {
    return this.whileOpen(work.finally(this.progress(text, onBack)));
  }

  /** The dialog waits while another screen is in front. */
  ask = (dialog: Dialog): DialogHandle => {
    const handle = showDialog(dialog);
    handle.setAside(!this.inFront);
    this.dialogs.add(handle);
    this.own(() => handle.close());
    return handle;
  };

  /** Takes a step to another screen, unless one has come in front meanwhile. */
  leave(step: () => void): void {
    if (this.isOnTop()) step();
  }

  /** For a step that must not be lost: ends as soon as no other screen lies on top. */
  untilInFront(): Promise<void> {
    return this.whileOpen(
      new Promise((goOn) => (this.isOnTop() ? goOn() : void this.onFront.push(goOn))),
    );
  }

  goBack = (): void => this.leave(routerHelper.goBack);

  /** Lets the rider read first. Closes this screen alone: from under another one when that has gone. */
  async goBackAfter(ms: number): Promise<void> {
    await this.wait(ms);
    await this.untilInFront();
    routerHelper.goBack();
  }

  toMainTabs = (): void => this.leave(() => routerHelper.navigateForAPI('MainTabPage'));

  /** Runs `end` when the screen closes, or sooner through the function that it returns. */
  own(end: () => void): () => void {
    const endNow = () => {
      this.endings.delete(endNow);
      end();
    };
    if (this.isClosed) end();
    else this.endings.add(endNow);
    return endNow;
  }
}
