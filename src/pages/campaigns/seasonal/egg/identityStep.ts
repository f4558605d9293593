/*
 * Asks the server up to two questions, one after the other, and turns the answers into a page to
 * open or a notice. An answer that is missing or not SUCCESS ends the walk with its message, which
 * may be undefined.
 */
import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { checkAge, checkOpen, HAS_ELDERLY_CODE } from '@/api/tickets';
import { store } from '@/app/store';

/** Where "验证身份" leads, or what the rider is told in its place, if anything. */
export interface IdentityStep {
  route?: 'ElderlyProtocolPage' | 'ElderlyCardDetailPage';
  notice?: string | null;
}

const APPLY: IdentityStep = { route: 'ElderlyProtocolPage' };

export async function identityStep(): Promise<IdentityStep> {
  const user = await store.get('userInfo');
  const open = await answerOf(checkOpen());
  if (open?.code === HAS_ELDERLY_CODE) return { route: 'ElderlyCardDetailPage' };
  if (open?.code !== SUCCESS) return { notice: open?.message };
  if (!user) return {};
  // Such a rider applies without the age question.
  if (user.isTrue !== '1') return APPLY;
  const age = await answerOf(checkAge());
  return age?.code === SUCCESS ? APPLY : { notice: age?.message };
}
