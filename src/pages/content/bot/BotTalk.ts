/*
 * Holds the state of one conversation with the question bot and publishes it through Observed.
 * `loadGuesses` and `nextGuesses` page through the top questions, while `ask` adds the rider's
 * question and then the bot's answer. Both paths fetch through `questionsUnder`, which gives
 * undefined for a failed or closed talk.
 */
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import type { Page } from '@/api/page';
import { getQuestionAi, type QuestionAiRecord } from '@/api/universal';
import type { LoadState } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { plainText, type RichBlock } from '../rich/RichBlock';
import { htmlBlocks } from '../rich/htmlBlocks';

export interface BotEntry {
  from: 'bot' | 'rider';
  blocks: RichBlock[];
  followUps: QuestionAiRecord[];
}

interface State {
  /** The top questions on offer. */
  guesses: LoadState<QuestionAiRecord[]>;
  entries: BotEntry[];
  /** The newest answer, for blind riders. */
  spoken: string;
}

const TOP = '0';
const GUESSES_A_PAGE = 5;
const ALL = 999;

const said = (from: BotEntry['from'], text: string): BotEntry => ({
  from,
  blocks: [{ spans: [{ text }] }],
  followUps: [],
});

const WELCOME = said('bot', '亲亲,您好!我是您贴心的智能助理,请问有什么可以帮助到您的?');

/** One visit's walk through the tree of questions. */
export class BotTalk extends Observed<State> {
  private page = 1;
  private total = 1;
  private readonly loads = new Latest();

  constructor() {
    super({ guesses: { state: 'loading' }, entries: [WELCOME], spoken: '' });
  }

  close(): void {
    this.loads.close();
  }

  loadGuesses = async (): Promise<void> => {
    const counts = this.loads.begin();
    // Read before the request: questions already on view stay there while a reload runs, and also
    // if it fails.
    const isThere = this.current().guesses.state === 'there';
    if (!isThere) this.set({ guesses: { state: 'loading' } });
    const page = await this.questionsUnder(TOP, this.page, GUESSES_A_PAGE);
    // A newer load has begun meanwhile, so this result must touch neither `total` nor the state.
    if (!counts()) return;
    if (page) {
      this.total = page.total ?? 0;
      this.set({ guesses: { state: 'there', value: page.records ?? [] } });
    } else if (!isThere) this.set({ guesses: { state: 'failed' } });
  };

  /** After the last page comes the first. */
  nextGuesses(): Promise<void> {
    // With a total of 12 there are ceil(12 / 5) = 3 pages, so page 3 is followed by 1. A total of
    // 0 also leads to page 1.
    this.page = this.page < Math.ceil(this.total / GUESSES_A_PAGE) ? this.page + 1 : 1;
    return this.loadGuesses();
  }

  /** The question holds its own answer, which waits for the follow-ups. */
  async ask({ id, title, content }: QuestionAiRecord): Promise<void> {
    this.append(said('rider', title ?? ''), '');
    const page = await this.questionsUnder(String(id), 1, ALL);
    // The rider's question stays in the talk without an answer.
    if (!page) return;
    const blocks = htmlBlocks(content || '没有答案哦,猜您想问其他');
    this.append({ from: 'bot', blocks, followUps: page.records ?? [] }, plainText(blocks));
  }

  private append(entry: BotEntry, spoken: string): void {
    this.set({ entries: [...this.current().entries, entry], spoken });
  }

  private async questionsUnder(
    parentId: string,
    page: number,
    size: number,
  ): Promise<Page<QuestionAiRecord> | undefined> {
    const answer = await answerOf(
      getQuestionAi({ parentId, current: String(page), size: String(size) }),
    );
    // Checked before the toast, so that a closed talk shows no message for a late failure.
    if (!answer || !this.loads.isOpen()) return undefined;
    if (answer.code === SUCCESS) return answer.data ?? {};
    return toastUtil.reason(answer);
  }
}
