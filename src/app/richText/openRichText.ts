/*
 * Fetches a text behind a progress box and hands it to the article page. An answer without success
 * or data ends silently; a thrown failure shows its message, if it has one.
 */
import dayjs from 'dayjs';

import { SUCCESS } from '@/api/envelope';
import { richTextV1GetInfo, type RichText, type RichTextKey } from '@/api/universal';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

import { routerHelper } from '../navigation/routerHelper';

/**
 * The date needs its check: dayjs(undefined) means now, so a text without a date would show
 * today's.
 */
const open = ({ name, content, createDate }: RichText) =>
  routerHelper.navigateForAPI({
    name: 'ArticleDetailPage',
    params: {
      pageTitle: name,
      article: {
        title: '',
        time: createDate ? dayjs(createDate).format('YYYY年MM月DD日') : '',
        content: content ?? '',
      },
    },
  });

/** Opens one of the operator's texts as an article. `beforeOpening` runs once the text is there. */
export async function openRichText(key: RichTextKey, beforeOpening?: () => void): Promise<void> {
  try {
    const { code, data } = await withProgress('加载中', richTextV1GetInfo(key));
    if (code !== SUCCESS || !data) return;
    beforeOpening?.();
    open(data);
  } catch (failure) {
    const { message } = failure as Error;
    if (message) toastUtil.fail(message);
  }
}
