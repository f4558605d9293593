/*
 * Loads a text for display within a page and toasts a failure's message.
 */
import { useCallback } from 'react';

import { SUCCESS } from '@/api/envelope';
import { richTextV1GetInfo, type RichTextKey } from '@/api/universal';
import { useLoad, type Load } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';

function tell(failure: unknown): void {
  const { message } = failure as Error;
  if (message) toastUtil.fail(message);
}

/** One of the operator's texts, as HTML, for `RichTextPart`. Empty where there is none. */
export function useRichText({ name, module, page }: RichTextKey): Load<string> {
  // Depends on the three fields, not on the key object, so a caller may pass a new object on each
  // render without changing `load`.
  const load = useCallback(async () => {
    const { code, data } = await richTextV1GetInfo({ name, module, page });
    // A success without content gives an empty text, any other code undefined.
    return code === SUCCESS ? (data?.content ?? '') : undefined;
  }, [name, module, page]);
  return useLoad(load, tell);
}
