/*
 * Provides the two hooks behind the bot page: `useGuesses` pages through the top questions, and
 * `useBotTalk` keeps the conversation. They share no state, only `questionsUnder`, which fetches
 * the children of a question and reports a failure by toast.
 */
import { useCallback, useRef, useState } from 'react';

import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import type { Page } from '@/api/page';
import { getQuestionAi, type QuestionAiRecord } from '@/api/universal';
import type { ScreenLife } from '@/app/ScreenLife';
import { useScreenLife } from '@/app/useScreenLife';
import { useLoad } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';

import { plainText, type RichBlock } from '../rich/RichBlock';
import { htmlBlocks } from '../rich/htmlBlocks';

export interface BotEntry {
  from: 'bot' | 'rider';
  blocks: RichBlock[];
  followUps: QuestionAiRecord[];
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

async function questionsUnder(
  parentId: string,
  page: number,
  size: number,
  screen: ScreenLife,
): Promise<Page<QuestionAiRecord> | undefined> {
  const call = getQuestionAi({ parentId, current: String(page), size: String(size) });
  const answer = await screen.whileOpen(answerOf(call));
  // A success without data becomes an empty page, so that callers can tell it from a failure.
  return answer?.code === SUCCESS ? (answer.data ?? {}) : toastUtil.reason(answer);
}

/** The top questions, a page at a time. */
export function useGuesses() {
  const screen = useScreenLife();
  // A ref, so that the load callback keeps its identity and still reads the newest number, even
  // when `next` runs twice within one render.
  const page = useRef(1);
  const { now, reload } = useLoad(
    useCallback(() => questionsUnder(TOP, page.current, GUESSES_A_PAGE, screen), [screen]),
  );

  /** After the last page comes the first. */
  const next = async () => {
    // Without a page on view the total counts as 0, which leads back to page 1. With 12 questions,
    // ceil(12 / 5) = 3 pages go round.
    const total = now.state === 'there' ? (now.value.total ?? 0) : 0;
    page.current = page.current < Math.ceil(total / GUESSES_A_PAGE) ? page.current + 1 : 1;
    await reload();
  };
  return { now, reload, next };
}

/** One visit's walk through the tree of questions. `spoken` is the newest answer, for blind riders. */
export function useBotTalk() {
  const screen = useScreenLife();
  const [talk, setTalk] = useState({ entries: [WELCOME], spoken: '' });
  // Adds to the newest entries, not to those of the render that `ask` began in; another question
  // may have been appended during its wait. Leaving out `spoken` clears the last answer.
  const append = (entry: BotEntry, spoken = '') =>
    setTalk(({ entries }) => ({ entries: [...entries, entry], spoken }));

  /** The question holds its own answer, which waits for the follow-ups. */
  const ask = async ({ id, title, content }: QuestionAiRecord) => {
    append(said('rider', title ?? ''));
    const page = await questionsUnder(String(id), 1, ALL, screen);
    if (!page) return;
    // `||` gives the stock sentence for an empty `content` as well as for a missing one.
    const blocks = htmlBlocks(content || '没有答案哦,猜您想问其他');
    append({ from: 'bot', blocks, followUps: page.records ?? [] }, plainText(blocks));
  };
  return { ...talk, ask };
}
