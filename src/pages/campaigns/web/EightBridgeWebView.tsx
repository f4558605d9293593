/*
 * Opens the shared lottery page at an address made from the route's params and the stored token.
 * The token is read first and the page mounted afterwards, so the page doesn't load with an
 * address that still lacks it. Where lotteryAddress refuses the link, the page gets no address and
 * falls back to its failure view, under the header given here.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { store } from '@/app/store';
import { useExtra } from '@/components/loaded/useExtra';
import { MyHeader } from '@/components/MyHeader';

import type { CampaignsRoutes } from '../routes';

import { lotteryAddress } from './addresses';
import { CampaignWebPage } from './CampaignWebPage';

const loadSession = async () => ({ token: await store.get('token') });

/** The lottery that several campaigns share. Its page brings its own way back. */
export function EightBridgeWebView({ route }: ScreenProps<CampaignsRoutes['EightBridgeWebView']>) {
  const { urlLink, missionGroupCode } = route.params ?? {};
  const { top } = useSafeAreaInsets();
  // Null means that the token has not been read yet; an object holding a null token means that
  // there is none, and the page still opens.
  const [session] = useExtra<{ token: string | null } | null>(loadSession, null);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {session && (
        <CampaignWebPage
          uri={lotteryAddress(urlLink, missionGroupCode, session.token)}
          title="抽奖"
          failureHeader={<MyHeader style={styles.header} />}
        />
      )}
    </View>
  );
}

/**
 * The page is already padded by the top inset, so the header must not add its own.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, header: { paddingTop: 0 } });
