/*
 * Fills the page with the preview picture of the skin that came with the route, or shows
 * `EmptyPage` when none did. The header has to come after the picture: that is laid over the whole
 * page, and later siblings are drawn on top.
 */
import { StyleSheet, View } from 'react-native';

import type { Skin } from '@/api/skin';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyPage } from '@/components/EmptyPage';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';

/** The ride-code page in a skin, as a picture. */
export function PreviewSkinPage({ route }: ScreenProps<{ skinItem?: Skin } | undefined>) {
  const skin = route.params?.skinItem;
  if (!skin) return <EmptyPage />;
  return (
    <View style={styles.page}>
      <RemoteImage
        source={skin.previewDiagram}
        style={StyleSheet.absoluteFill}
        alt={skin.skinName ?? undefined}
      />
      <MyHeader leftIconType="circle" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
