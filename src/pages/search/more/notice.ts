/*
 * Turns an adjustment into preview text for a list and a navigation target for its article, with
 * missing fields as empty text.
 */
import type { LineAdjustment } from '@/api/universal';
import type { Target } from '@/app/navigation/routerHelper';
import { formatTime } from '@/utils/formatTime';

/** The text of an HTML fragment, without its tags. */
export const previewOf = ({ content }: LineAdjustment): string =>
  (content ?? '').replace(/<[^>]+>/g, '');

/**
 * The notice's title becomes the page's title, and the article's own title stays empty.
 */
export const articleOf = ({ title, content, createTime }: LineAdjustment): Target => ({
  name: 'ArticleDetailPage',
  params: {
    pageTitle: title ?? '',
    article: {
      title: '',
      time: formatTime(createTime, 'YYYY年MM月DD日 HH:mm:ss'),
      content: content ?? '',
    },
  },
});
