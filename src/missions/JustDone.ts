import { dataOf, wasRefused } from '@/api/answers';
import type { ResponseEnvelope } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';

/** Something that the server does for the rider, and for which mission or day. */
export type Deed = `${'report' | 'take' | 'buy'} ${Numeric}`;

/** What the server has done, or may have done, since the page was loaded: its old buttons send it no more. */
export class JustDone {
  /** Whether the server has said so: after a lost answer nobody knows. */
  private readonly deeds = new Map<Deed, boolean>();
  /** What the first step has brought of deeds whose second one is still to come. */
  private readonly halfDone = new Map<Deed, unknown>();
  private readonly sending = new Set<Deed>();
  private loadsUnderWay = 0;

  constructor(private readonly reload: () => unknown) {}

  /** Whether the server has said that it did it. */
  has = (deed: Deed): boolean => this.deeds.get(deed) === true;

  add = (deed: Deed): void => void this.deeds.set(deed, true);

  /** Whether a tap is that of an old button. If the load that should replace it has failed, it asks for another. */
  holdsBack(deed: Deed): boolean {
    const mayBeDone = this.deeds.has(deed);
    if (mayBeDone && this.loadsUnderWay === 0) this.reload();
    return mayBeDone;
  }

  /**
   * Gives nothing where the server did not agree. After a refusal it may be tried again at once;
   * without an answer it may have been done, and the page has to show how things stand first.
   */
  async once<Data>(deed: Deed, send: () => Promise<ResponseEnvelope<Data>>) {
    if (this.sending.has(deed) || this.holdsBack(deed)) return undefined;
    this.sending.add(deed);
    try {
      const data = await dataOf(send());
      this.add(deed);
      return { data };
    } catch (failure) {
      if (wasRefused(failure)) return undefined;
      this.deeds.set(deed, false);
      await this.reload();
      return undefined;
    } finally {
      this.sending.delete(deed);
    }
  }

  /** For a deed of two steps, which give nothing where they fail. One that is done is not taken again. */
  async inSteps<Half, Whole>(
    deed: Deed,
    first: () => Promise<Half | undefined>,
    second: (half: Half) => Promise<Whole | undefined>,
  ): Promise<Whole | undefined> {
    const half = (this.halfDone.get(deed) as Half | undefined) ?? (await first());
    if (half === undefined) return undefined;
    this.halfDone.set(deed, half);
    const whole = await second(half);
    if (whole !== undefined) this.halfDone.delete(deed);
    return whole;
  }

  /** For a load that begins. Its end says whether the page shows it, and with it all that was done before. */
  beginLoad(): (isShown: boolean) => void {
    const before = [...this.deeds.keys()];
    this.loadsUnderWay++;
    return (isShown) => {
      this.loadsUnderWay--;
      if (isShown) before.forEach((deed) => this.deeds.delete(deed));
    };
  }
}
