import { RequestFailure } from './envelope';
import { NETWORK_FAILURE } from './http';

/** The record that a server answered. Anything else, such as a proxy's page, is no answer. */
export function parseAnswer<Answer extends object>(text: string): Answer {
  try {
    const answer: unknown = JSON.parse(text);
    if (typeof answer === 'object' && answer) return answer as Answer;
  } catch {
    // Told below.
  }
  throw new RequestFailure(NETWORK_FAILURE);
}
