import { answerOf } from '@/api/answers';
import type { Endpoint } from '@/api/endpoint';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { silent } from '@/api/request';

/**
 * A call that is made again and again, and gives nothing where it fails. The rider hears of a failure
 * once, and again only after a success: toasts would talk over the announcements.
 */
export function tellingOnce<Body, Data>(ask: Endpoint<Body, Data>) {
  let hasFailed = false;
  return async (body: Body): Promise<ResponseEnvelope<Data> | undefined> => {
    const answer = await answerOf(ask(body, hasFailed ? silent : undefined));
    hasFailed = answer?.code !== SUCCESS;
    return hasFailed ? undefined : answer;
  };
}
