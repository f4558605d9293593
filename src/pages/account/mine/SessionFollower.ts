import { answerOf } from '@/api/answers';
import { store } from '@/app/store';
import { Latest } from '@/utils/latest';

import { loadMine, type Take } from './loadMine';
import { nobody, type Mine } from './Mine';

type Change = (update: (old: Mine) => Mine) => void;

/** Fills the tab for the session that there is. What was asked for another one never shows. */
export class SessionFollower {
  private readonly latest = new Latest();

  constructor(private readonly change: Change) {}

  /** Loads everything anew. `onNobody` runs when no rider is logged in. */
  async refresh(onNobody: () => void): Promise<void> {
    const isCurrent = this.latest.begin();
    const session = await this.findSession();
    if (session) await this.take(session, loadMine, isCurrent);
    else if (isCurrent()) onNobody();
  }

  /** Loads one part, if a rider is logged in. */
  async reload(part: (take: Take) => Promise<void>): Promise<void> {
    const session = await this.findSession();
    if (session) await this.take(session, part);
  }

  close(): void {
    this.latest.close();
  }

  /** Forgets everything when the session is another one, or none, by now. */
  private async findSession(): Promise<string | null> {
    const session = (await store.get('token')) || null;
    this.change((old) => (old.session === session ? old : { ...nobody, session }));
    return session;
  }

  private async take(
    session: string,
    load: (take: Take) => Promise<void>,
    isCurrent = this.latest.isOpen,
  ): Promise<void> {
    const take: Take = (news) =>
      this.change((old) => (old.session === session && isCurrent() ? { ...old, ...news } : old));
    await answerOf(load(take));
  }
}
