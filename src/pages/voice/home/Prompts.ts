import { Observed } from '@/utils/Observed';

export interface Prompt {
  id: number;
  text: string;
  /** Milliseconds; a prompt without them tells of work under way. */
  clostTime?: number;
}

const SHORT_MS = 1000;

/** The one prompt that the tab shows at a time. */
export class Prompts {
  readonly state = new Observed<{ prompt?: Prompt }>({});
  private lastId = 0;

  tell(text: string): void {
    this.show(text, SHORT_MS);
  }

  /** Shows the text until the work has ended, in whichever way. */
  async during(text: string, work: () => Promise<void>): Promise<void> {
    const id = this.show(text);
    try {
      await work();
    } finally {
      if (id === this.lastId) this.dismiss();
    }
  }

  /** The rider need not wait for the rest of the work. */
  endProgress(): void {
    if (!this.state.current().prompt?.clostTime) this.dismiss();
  }

  dismiss = (): void => this.state.set({ prompt: undefined });

  private show(text: string, clostTime?: number): number {
    this.state.set({ prompt: { id: ++this.lastId, text, clostTime } });
    return this.lastId;
  }
}
