/*
 * Ties the names of the content screens to their components and to the params that each takes.
 * ContentRoutes holds the names and param types; it is merged into the app-wide Routes and also
 * types the table contentRoutes, so a new screen belongs in both.
 */
import type { ReactNode } from 'react';

import type { FeedbackRecord } from '@/api/universal';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { ArticleDetailPage } from './article/ArticleDetailPage';
import { ArticleDetailURLPage } from './article/ArticleDetailURLPage';
import { BigImageShowPage } from './article/BigImageShowPage';
import { AiAgent } from './assistant/AiAgent';
import { CustomerServicePage } from './bot/CustomerServicePage';
import { FAQPage } from './faq/FAQPage';
import { FeatureSuggestDetailPage } from './feedback/FeatureSuggestDetailPage';
import { FeatureSuggestPage } from './feedback/FeatureSuggestPage';
import { MsgPage } from './messages/MsgPage';
import { NewsListPage } from './messages/NewsListPage';
import { UpdateRecordPage } from './releases/UpdateRecordPage';
import { WebViewPageShop, WebViewStorePage } from './web/shopPages';
import { WebViewPage } from './web/WebViewPage';

/**
 * The release notes fill this with a title, a time and HTML, and leave orterDom out.
 */
export interface Article {
  title?: string;
  time?: string;
  /** HTML */
  content: string;
  /** Shown under the text. */
  orterDom?: ReactNode;
}

/**
 * BridgedPage tests the address with `||`, so an empty uri loads the setting just as a missing one
 * does.
 */
export interface ShopParams {
  /** Without it the setting `defaultWebUri` loads. */
  uri?: string;
  /** Shown with `isHeader` only. */
  title?: string;
  /** Hears of the back key first. */
  onGoBackPress?: () => void;
}

/**
 * What WebViewPage takes beyond the shop screens, whose ShopParams offer no header switch.
 */
export interface WebViewParams extends ShopParams {
  isHeader?: boolean;
  /** Beside the back arrow. */
  returnTitle?: string;
}

/**
 * A plain undefined means that the screen takes no params. A union with undefined means that they
 * may be left out, so the page has to work without them.
 */
export interface ContentRoutes {
  MsgPage: undefined;
  FAQPage: undefined;
  FeatureSuggestPage: undefined;
  FeatureSuggestDetailPage: { item: FeedbackRecord } | undefined;
  ArticleDetailPage: { pageTitle: string; article: Article };
  /** `content` is the page's address. */
  ArticleDetailURLPage: { pageTitle?: string; article?: { content?: string } } | undefined;
  /** `defaultIndex`: the picture shown first. */
  BigImageShowPage: { imgs: { url: string }[]; defaultIndex: number };
  WebViewPage: WebViewParams;
  WebViewPageShop: ShopParams;
  CustomerServicePage: undefined;
  UpdateRecordPage: undefined;
  NewsListPage: undefined;
  WebViewStorePage: ShopParams;
  AiAgent: undefined;
}

/**
 * Declaration merging adds these screens to the Routes interface of that module. The path has to
 * lead to the module that declares Routes, or the names wouldn't reach it.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends ContentRoutes {}
}

/**
 * Each component is wrapped in a function, so it is read when that function is called and not
 * while this table is built. A page whose module is still loading in an import cycle therefore
 * does no harm here. Options go to the two screens that depart from the defaults.
 */
export const contentRoutes: RouteTable<ContentRoutes> = {
  MsgPage: screen(() => MsgPage),
  FAQPage: screen(() => FAQPage),
  FeatureSuggestPage: screen(() => FeatureSuggestPage),
  FeatureSuggestDetailPage: screen(() => FeatureSuggestDetailPage),
  ArticleDetailPage: screen(() => ArticleDetailPage),
  ArticleDetailURLPage: screen(() => ArticleDetailURLPage),
  BigImageShowPage: screen(() => BigImageShowPage, { toEdge: true }),
  WebViewPage: screen(() => WebViewPage),
  WebViewPageShop: screen(() => WebViewPageShop),
  CustomerServicePage: screen(() => CustomerServicePage, { noSwipe: true }),
  UpdateRecordPage: screen(() => UpdateRecordPage),
  NewsListPage: screen(() => NewsListPage),
  WebViewStorePage: screen(() => WebViewStorePage),
  AiAgent: screen(() => AiAgent),
};
