import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/app/navigation/routeTable';

import type { WebViewParams } from '../routes';

import { BridgedPage } from './BridgedPage';
import { sites } from './sites';
import { WebHeader } from './WebHeader';

/** The pages are laid out to begin this far below the top. */
const TOP_MARGIN = 50;

/** A page of the operator, of a partner or of an advertiser. */
export function WebViewPage({ route: { params } }: ScreenProps<WebViewParams | undefined>) {
  const { top } = useSafeAreaInsets();
  const { isHeader, title, returnTitle } = params ?? {};
  return (
    <View style={[styles.page, !isHeader && { paddingTop: Math.max(TOP_MARGIN, top) }]}>
      {!!isHeader && <WebHeader title={title} returnTitle={returnTitle ?? undefined} />}
      <BridgedPage
        site={sites.page}
        params={params}
        failureHeader={!isHeader && <WebHeader isInset />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
