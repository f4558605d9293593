import { useEffect, useState } from 'react';

import { SUCCESS } from '@/api/envelope';
import { richTextV1GetInfo, type RichTextKey } from '@/api/universal';
import { toastUtil } from '@/components/overlay/toast';
import { useLatest } from '@/utils/latest';

/** One of the operator's texts, as HTML. Empty until it is there; a screen works without it. */
export function useRichText({ name, module, page }: RichTextKey): string {
  const [text, setText] = useState('');
  const latest = useLatest();

  useEffect(() => {
    const counts = latest.begin();
    const load = async () => {
      try {
        const { code, data } = await richTextV1GetInfo({ name, module, page });
        if (code === SUCCESS && counts()) setText(data?.content ?? '');
      } catch (failure) {
        const { message } = failure as Error;
        if (message && counts()) toastUtil.fail(message);
      }
    };
    void load();
  }, [latest, name, module, page]);

  return text;
}
