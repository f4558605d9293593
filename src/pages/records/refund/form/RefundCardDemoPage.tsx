/*
 * Loads the sample pictures of cards and shows each in a tile of its own. `useLoad` runs
 * `askCardSamples`, and `Loaded` passes the list to the function that draws the tiles. Each tile
 * tracks the loading of its own picture, so a slow one does not veil the others.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';
import { RemoteImage } from '@/components/RemoteImage';
import { Spinner } from '@/components/Spinner';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { askCardSamples } from './cardSamples';

/** Pictures that show where a physical card has its number. */
export function RefundCardDemoPage() {
  const samples = useLoad(askCardSamples, toastUtil.reason);
  // The index is both the key and, plus one, the number in the label: the first picture is 卡号示意图1.
  return (
    <ListPage title="卡号示意图">
      <Loaded of={samples} none="暂无示意图">
        {(list) =>
          list.map(({ pictureUrl }, index) => (
            <Tile key={index} uri={pictureUrl} label={`卡号示意图${index + 1}`} />
          ))
        }
      </Loaded>
    </ListPage>
  );
}

/**
 * An empty `uri` leaves just the labelled box, with neither picture nor spinner.
 */
function Tile({ uri, label }: { uri: string; label: string }) {
  // Starts as true only if there is a picture to wait for; without one no `onLoadEnd` would ever
  // come to take the spinner away.
  const [isLoading, setIsLoading] = useState(!!uri);
  return (
    <View style={styles.card}>
      <View accessible role="img" aria-label={label} style={styles.box}>
        {!!uri && (
          <RemoteImage
            source={uri}
            contentFit="contain"
            onLoadEnd={() => setIsLoading(false)}
            style={StyleSheet.absoluteFill}
          />
        )}
        {isLoading && <Spinner text="" color={colors.primary} style={styles.veil} />}
      </View>
    </View>
  );
}

/**
 * The picture is positioned absolutely and takes up no room, so `veil` can fill the box with
 * `flex: 1`. Being drawn after the picture, it lies on top of it.
 */
const styles = StyleSheet.create({
  card: { padding: s(12), borderRadius: s(12), backgroundColor: colors.surface },
  box: {
    height: s(220),
    borderRadius: s(8),
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  veil: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.72)' },
});
