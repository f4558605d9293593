/*
 * Opens the article page with a header title and the article itself.
 */
import { routerHelper } from '@/app/navigation/routerHelper';

import type { Article } from '../routes';

export const openArticle = (pageTitle: string, article: Article): void =>
  routerHelper.navigate({ name: 'ArticleDetailPage', params: { pageTitle, article } });
