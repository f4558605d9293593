/*
 * Shows a rich text that arrives whole in the route parameters; nothing is fetched here. Below the
 * header, a scrolling column holds the optional title and time, then the HTML body, then whatever
 * node the caller put in `orterDom`. Without an article, an empty page under the same header title
 * takes its place.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useBackKey } from '@/app/useBackKey';
import { EmptyPage } from '@/components/EmptyPage';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { s } from '@/utils/scaleSize';

import type { ContentRoutes } from '../routes';

/**
 * One title is shown under another name; the rest pass unchanged.
 */
const headerOf = (title: string) => (title === '隐私政策' ? '隐私协议' : title);

/** A rich text: an agreement, a rule, a message, a notice. */
export function ArticleDetailPage({
  route,
}: ScreenProps<Partial<ContentRoutes['ArticleDetailPage']> | undefined>) {
  const { pageTitle = '', article } = route.params ?? {};
  // Stands before the early return, because hooks must run in the same order on each render.
  useBackKey(routerHelper.goBack);
  if (!article) return <EmptyPage title={headerOf(pageTitle)} />;
  return (
    <>
      <MyHeader title={headerOf(pageTitle)} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {!!article.title && (
          <Text style={styles.title} role="heading">
            {article.title}
          </Text>
        )}
        {!!article.time && <Text style={styles.time}>{article.time}</Text>}
        <WebViewHtmlView content={article.content} />
        {article.orterDom}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { padding: s(16), gap: s(8) },
  title: { fontSize: s(16), fontWeight: 'bold' },
  time: { fontSize: s(12), color: colors.faintText },
});
