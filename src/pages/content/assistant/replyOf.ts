/*
 * Sorts a chat answer into text blocks or a feature card. Bare strings, errors and the two chat
 * types go through `written`, other types through `cardOf`. Both give undefined when there is
 * nothing to show, and `replyOf` hands that on.
 */
import type { ChatAnswer } from '@/api/chat';

import type { RichBlock } from '../rich/RichBlock';
import { markdownBlocks } from '../rich/markdownBlocks';

import { busLineCard, featureCards, routePlanningCard, type FeatureCard } from './cards';

export type Reply = { kind: 'text'; blocks: RichBlock[] } | { kind: 'card'; card: FeatureCard };

function written(markdown: unknown): Reply | undefined {
  const blocks = typeof markdown === 'string' ? markdownBlocks(markdown) : [];
  return blocks.length > 0 ? { kind: 'text', blocks } : undefined;
}

function cardOf({
  type,
  bus_line,
  plan_bus_line,
  function_jump,
}: ChatAnswer): FeatureCard | undefined {
  if (type === 'bus_line' && bus_line?.公交线路) return busLineCard(String(bus_line.公交线路));
  if (type === 'plan_bus_line' && plan_bus_line) {
    return routePlanningCard(plan_bus_line.出发地点 ?? '', plan_bus_line.目的地 ?? '');
  }
  // A jump that `featureCards` has no entry for gives undefined, as does every type not handled
  // above.
  return type === 'function_jump' ? featureCards.get(function_jump?.jump ?? '') : undefined;
}

/** How an answer shows. Nothing for one that is empty, or that this app doesn't know. */
export function replyOf(answer: ChatAnswer | string | null): Reply | undefined {
  // Null ends here too: it is no string, so `written` gives it no blocks.
  if (!answer || typeof answer !== 'object') return written(answer);
  if (answer.error) return written(answer.error);
  if (answer.type === 'general_chat' || answer.type === 'app_question') {
    return written(answer.response);
  }
  const card = cardOf(answer);
  return card && { kind: 'card', card };
}
