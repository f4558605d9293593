/*
 * Shows an article by its web address, inside a scroll view whose content height follows what the
 * page reports. Once the page has loaded, a script posts its scroll height; the message goes to
 * `usePageHeight`, and each height that comes back renders taller content.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { HostedPage, type HostedPageHandle } from '@/components/hosted/HostedPage';
import { RUNS_SCRIPTS } from '@/components/hosted/PageFrame';
import { MyHeader } from '@/components/MyHeader';
import { s } from '@/utils/scaleSize';

import type { ContentRoutes } from '../routes';

import { FIRST_HEIGHT, usePageHeight } from './usePageHeight';

/**
 * The answer must be JSON with a number in `data`, or `usePageHeight` ignores it.
 */
const REPORT_HEIGHT = `window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'resHeight', data: document.body.scrollHeight })); true;`;

/** Keeps the page's last line from being cut. */
const ROOM = 1.02;

/** An article that lies on the web. */
export function ArticleDetailURLPage({
  route,
}: ScreenProps<ContentRoutes['ArticleDetailURLPage']>) {
  const { pageTitle, article } = route.params ?? {};
  const page = useRef<HostedPageHandle>(null);
  // A report of 3000 gives 1200 first, so the content is then s(1.02 * 1200) = s(1224) high.
  const [reported, receive] = usePageHeight();
  // A page that can't be asked for its height may never tell it.
  const height = reported ?? (RUNS_SCRIPTS ? FIRST_HEIGHT : undefined);
  return (
    <>
      <MyHeader title={pageTitle} />
      <ScrollView
        contentContainerStyle={height === undefined ? styles.fill : { height: s(ROOM * height) }}
      >
        <HostedPage
          ref={page}
          uri={article?.content ?? ''}
          title={pageTitle}
          onLoad={() => page.current?.runScript(REPORT_HEIGHT)}
          onMessage={receive}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
