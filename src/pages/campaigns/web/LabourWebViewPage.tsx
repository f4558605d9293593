/*
 * Shows a hosted page of nearby stations under the app's own header. The stations and the place
 * travel from the route's params into the page's address.
 */
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';

import type { CampaignsRoutes } from '../routes';

import { stationsAddress } from './addresses';
import { CampaignWebPage } from './CampaignWebPage';

/** The stations around a campaign's place. */
export function LabourWebViewPage({ route }: ScreenProps<CampaignsRoutes['LabourWebViewPage']>) {
  // Missing stations become an empty list, but without a place no address is built, and the page
  // says that the link can't be opened.
  const { areaStationsInfo = [], areaInfoModelInfo: place } = route.params ?? {};
  return (
    <View style={styles.page}>
      <MyHeader title="详情" />
      <CampaignWebPage uri={place && stationsAddress(areaStationsInfo, place)} title="附近站点" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
