/*
 * Shows one picture of a campaign handed over in the route params; nothing is fetched here but the
 * picture. The page picks the address and works out the height, and an inner component follows the
 * image through loading, shown and failed. Without an address an empty view stands in its place.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyView } from '@/components/EmptyView';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { picturesOf, settingsOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import type { CampaignsRoutes } from '../routes';

/**
 * Used when the setting is missing, unreadable or 0: NaN and 0 are both falsy, so `||` falls
 * through to it. A setting of 1200 gives 600.
 */
const USUAL_HEIGHT = 357;

/** The picture that looks back on a campaign. */
export function ActiveHistoryDetailPage({
  route,
}: ScreenProps<CampaignsRoutes['ActiveHistoryDetailPage']>) {
  const item = route.params?.item;
  // The second picture; the list of past campaigns shows the first.
  const uri = picturesOf(item)[1];
  // The setting is in pixels, two to a design unit.
  const height = Number(settingsOf<{ hImgH: Numeric }>(item).hImgH) / 2 || USUAL_HEIGHT;
  return (
    <View style={styles.page}>
      <MyHeader leftIconType="circle" style={styles.header} />
      {uri ? (
        <Review uri={uri} name={item?.groupName ?? '活动回顾'} height={height} />
      ) : (
        <EmptyView />
      )}
    </View>
  );
}

function Review({ uri, name, height }: { uri: string; name: string; height: number }) {
  // The image must be mounted while 'loading', or `onLoad` could never fire. A failure unmounts
  // it, so going back to 'loading' mounts a new one, which tries again.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <ScrollView>
      {state !== 'shown' && (
        <View style={styles.notice}>
          {state === 'failed' ? (
            <LoadFailure small onReload={() => setState('loading')} />
          ) : (
            <EmptyView title="加载中" />
          )}
        </View>
      )}
      {state !== 'failed' && (
        <RemoteImage
          source={{ uri }}
          alt={name}
          contentFit="contain"
          onLoad={() => setState('shown')}
          onError={() => setState('failed')}
          style={{ width: '100%', aspectRatio: 375 / height }}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  notice: { marginTop: s(100) },
});
