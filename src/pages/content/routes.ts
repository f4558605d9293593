import type { ReactNode } from 'react';

import { notBuilt, screen, type RouteTable } from '@/app/navigation/routeTable';

import { ArticleDetailPage } from './article/ArticleDetailPage';
import { BigImageShowPage } from './article/BigImageShowPage';

export interface Article {
  title?: string;
  time?: string;
  /** HTML */
  content: string;
  /** Shown under the text. */
  orterDom?: ReactNode;
}

export interface WebViewParams {
  uri: string;
  /** Shown with the header only. */
  title?: string;
  isHeader?: boolean;
  /** Beside the back arrow. */
  returnTitle?: string;
  onGoBackPress?: () => void;
}

export interface ContentRoutes {
  MsgPage: undefined;
  FAQPage: undefined;
  FeatureSuggestPage: undefined;
  FeatureSuggestDetailPage: undefined;
  ArticleDetailPage: { pageTitle: string; article: Article };
  ArticleDetailURLPage: undefined;
  /** `defaultIndex`: the picture shown first. */
  BigImageShowPage: { imgs: { url: string }[]; defaultIndex: number };
  WebViewPage: WebViewParams;
  WebViewPageShop: undefined;
  CustomerServicePage: undefined;
  UpdateRecordPage: undefined;
  NewsListPage: undefined;
  WebViewStorePage: { uri: string; title: string };
  AiAgent: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends ContentRoutes {}
}

export const contentRoutes: RouteTable<ContentRoutes> = {
  MsgPage: notBuilt,
  FAQPage: notBuilt,
  FeatureSuggestPage: notBuilt,
  FeatureSuggestDetailPage: notBuilt,
  ArticleDetailPage: screen(() => ArticleDetailPage),
  ArticleDetailURLPage: notBuilt,
  BigImageShowPage: screen(() => BigImageShowPage, { toEdge: true }),
  WebViewPage: notBuilt,
  WebViewPageShop: notBuilt,
  CustomerServicePage: { noSwipe: true },
  UpdateRecordPage: notBuilt,
  NewsListPage: notBuilt,
  WebViewStorePage: notBuilt,
  AiAgent: notBuilt,
};
