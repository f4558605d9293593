import { showDialog } from '@/components/overlay/dialog';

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
