import { showDialog } from '@/components/overlay/dialog';

import { phone } from './phone';

/**
 * Stands for a page of the vendor's own app: what it is asked for in a line, and its outcomes to
 * choose from, each with the answer that the app then gets.
 */
export const vendorPage = <Answer>(
  vendor: string,
  request: string,
  outcomes: Record<string, Answer>,
): Promise<Answer> =>
  new Promise((resolve) => {
    const buttons = Object.entries(outcomes).map(([text, answer]) => ({
      text,
      onPress: () => resolve(answer),
    }));
    showDialog({ title: vendor, content: request, buttons });
  });

/** A page for which the rider leaves the app: it is back in front before it hears the answer. */
export async function pageOutside<Answer>(
  vendor: string,
  request: string,
  outcomes: Record<string, Answer>,
): Promise<Answer> {
  phone.background();
  const answer = await vendorPage(vendor, request, outcomes);
  phone.foreground();
  return answer;
}
