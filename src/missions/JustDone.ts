import type { Numeric } from '@/api/numeric';

/** Something that the server does for the rider, and for which mission or day. */
export type Deed = `${'report' | 'take' | 'buy'} ${Numeric}`;

/** What the server has done since the page was loaded: its old buttons send it no more. */
export class JustDone {
  private readonly deeds = new Set<Deed>();
  private loadsUnderWay = 0;

  constructor(private readonly reload: () => unknown) {}

  has = (deed: Deed): boolean => this.deeds.has(deed);

  add = (deed: Deed): void => void this.deeds.add(deed);

  /** Whether a tap is that of an old button. If the load that should replace it has failed, it asks for another. */
  holdsBack(deed: Deed): boolean {
    if (this.has(deed) && this.loadsUnderWay === 0) this.reload();
    return this.has(deed);
  }

  /** `send` gives nothing where the server did not agree; then it may be tried again. */
  async once<Answer>(deed: Deed, send: () => Promise<Answer | undefined>) {
    if (this.holdsBack(deed)) return undefined;
    const answer = await send();
    if (answer) this.add(deed);
    return answer;
  }

  /** For a load that begins. Its end says whether the page shows it, and with it all that was done before. */
  beginLoad(): (isShown: boolean) => void {
    const before = [...this.deeds];
    this.loadsUnderWay++;
    return (isShown) => {
      this.loadsUnderWay--;
      if (isShown) before.forEach((deed) => this.deeds.delete(deed));
    };
  }
}
