import { successOf } from './answers';
import { getQueryGjpointdesc } from './points';

/** What points are good for, as HTML. Empty where there are no rules, nothing after a failure. */
export async function askPointsRules(): Promise<string | undefined> {
  const answer = await successOf(getQueryGjpointdesc());
  return answer && (answer.data?.description ?? '');
}
