import { StyleSheet, View } from 'react-native';

import type { Skin } from '@/api/skin';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';

/** The ride-code page in a skin, as a picture. */
export const PreviewSkinPage = ({ route }: ScreenProps<{ skinItem?: Skin } | undefined>) => (
  <View style={styles.page}>
    <RemoteImage
      source={route.params?.skinItem?.previewDiagram}
      style={StyleSheet.absoluteFill}
      alt={route.params?.skinItem?.skinName ?? undefined}
    />
    <MyHeader leftIconType="circle" />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
