/*
 * Keeps the list of a chat and turns each question into a message, a waiting mark and then a
 * reply. `sendMessage` drives this and `ask` talks to the server, while `append` gives each entry
 * the id by which it can be removed. Offline, a fixed text takes the place of the request.
 */
import { policy_decision } from '@/api/chat';
import { store } from '@/app/store';
import { isOnline } from '@/platform/network';
import { Observed } from '@/utils/Observed';

import { plainText } from '../rich/RichBlock';

import { replyOf, type Reply } from './replyOf';

type Content = Reply | { kind: 'question'; text: string } | { kind: 'waiting' };

export type ChatMessage = Content & { id: number };

interface State {
  messages: ChatMessage[];
  /** The newest reply, for blind riders. */
  spoken: string;
}

const OFFLINE = '网络连接失败，请检查网络设置';

const spokenOf = (reply: Reply) =>
  reply.kind === 'text'
    ? plainText(reply.blocks)
    : [reply.card.title, ...reply.card.lines].filter(Boolean).join('，');

/** One visit's questions and replies. Several questions may wait at a time. */
export class Conversation extends Observed<State> {
  private lastId = 0;

  constructor() {
    super({ messages: [], spoken: '' });
  }

  async sendMessage(typed: string): Promise<void> {
    const question = typed.trim();
    if (!question) return;
    this.append({ kind: 'question', text: question });
    // Cleared first, so that a reply equal to the last one still changes the text.
    this.set({ spoken: '' });
    const reply = (await isOnline()) ? await this.ask(question) : replyOf(OFFLINE);
    if (!reply) return;
    this.append(reply);
    this.set({ spoken: spokenOf(reply) });
  }

  /** A question that fails stays without a reply. */
  private async ask(question: string): Promise<Reply | undefined> {
    const waiting = this.append({ kind: 'waiting' });
    try {
      return replyOf(await policy_decision({ userID: await store.get('userId'), question }));
    } catch {
      return undefined;
    } finally {
      // Filters the current list, as other questions may have added to it during the wait. This
      // runs before `sendMessage` appends the reply, so mark and reply never stand together.
      this.set({ messages: this.current().messages.filter(({ id }) => id !== waiting) });
    }
  }

  private append(content: Content): number {
    const id = ++this.lastId;
    this.set({ messages: [...this.current().messages, { ...content, id }] });
    return id;
  }
}
