import { settings } from '@/app/settings/settings';

import { exchangeText } from './http';
import type { Numeric } from './numeric';

/** The assistant's server fills the member that `type` names, when all goes well. */
export interface ChatAnswer {
  type?: string | null;
  /** Markdown. It holds over everything else. */
  error?: string | null;
  /** Markdown */
  response?: string | null;
  bus_line?: { 公交线路?: Numeric | null } | null;
  plan_bus_line?: { 出发地点?: string | null; 目的地?: string | null } | null;
  function_jump?: { jump?: string | null } | null;
}

const TIMEOUT_MS = 30_000;

function parsedOrText<Answer>(text: string): Answer | string {
  try {
    return JSON.parse(text) as Answer;
  } catch {
    return text;
  }
}

/** The assistant's own server: it gets no session and no envelope, and nothing is shown from here. */
const chatClient = {
  async post<Answer>(path: string, body: object): Promise<Answer | string> {
    const headers = { 'Content-Type': 'application/json' };
    const request = { method: 'POST', headers, body: JSON.stringify(body) };
    return parsedOrText(await exchangeText(settings.chatServer + path, request, TIMEOUT_MS));
  },
};

export const policy_decision = (body: { userID: Numeric | null; question: string }) =>
  chatClient.post<ChatAnswer | null>('app_chat/chat', body);
