import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface ContentRoutes {
  MsgPage: undefined;
  FAQPage: undefined;
  FeatureSuggestPage: undefined;
  FeatureSuggestDetailPage: undefined;
  ArticleDetailPage: undefined;
  ArticleDetailURLPage: undefined;
  BigImageShowPage: undefined;
  WebViewPage: undefined;
  WebViewPageShop: undefined;
  CustomerServicePage: undefined;
  UpdateRecordPage: undefined;
  NewsListPage: undefined;
  WebViewStorePage: undefined;
  AiAgent: undefined;
}

export const contentRoutes: RouteTable<ContentRoutes> = {
  MsgPage: notBuilt,
  FAQPage: notBuilt,
  FeatureSuggestPage: notBuilt,
  FeatureSuggestDetailPage: notBuilt,
  ArticleDetailPage: notBuilt,
  ArticleDetailURLPage: notBuilt,
  BigImageShowPage: notBuilt,
  WebViewPage: notBuilt,
  WebViewPageShop: notBuilt,
  CustomerServicePage: { noSwipe: true },
  UpdateRecordPage: notBuilt,
  NewsListPage: notBuilt,
  WebViewStorePage: notBuilt,
  AiAgent: notBuilt,
};
