/*
 * Shows a camera preview that reads QR codes, with a hint below it. Codes reach `onCode` in two
 * ways: from the camera view's own scanner and as the native event `code` of `camera`. The preview
 * appears only once permission is granted; a denial or a failed mount leaves the hint, which then
 * points to the settings.
 */
import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { onNativeEvent } from './nativeEvents';
import { prepareScanDecoder } from './scanDecoder';

interface Props {
  /** Comes again and again for as long as the camera sees the code. */
  onCode: (text: string) => void;
}

/** The camera with its light on, looking for QR codes. */
export function QrScanner({ onCode }: Props) {
  const [permission] = useCameraPermissions({ request: true });
  // Nothing sets this back, so after a failed mount the camera stays away until the scanner itself
  // is mounted anew.
  const [hasFailed, setHasFailed] = useState(false);
  // Lets the effect below subscribe once and still call the `onCode` of the latest render.
  const tell = useEffectEvent(onCode);

  useEffect(() => {
    void prepareScanDecoder();
    const subscription = onNativeEvent<string>('camera', 'code', (text) => tell(text));
    return () => subscription.remove();
  }, []);

  // While the permission is still unknown this is false, so the rider sees the usual hint and not
  // the refusal.
  const isRefused = hasFailed || permission?.status === 'denied';
  return (
    <View style={styles.area}>
      {permission?.granted && !hasFailed && (
        <CameraView
          style={StyleSheet.absoluteFill}
          enableTorch
          barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
          onBarcodeScanned={({ data }) => onCode(data)}
          onMountError={() => setHasFailed(true)}
        />
      )}
      <Text style={styles.hint}>
        {isRefused ? '无法使用相机，请在设置中允许访问' : '将二维码对准镜头，即可自动识别'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#000000' },
  hint: {
    alignSelf: 'center',
    maxWidth: s(330),
    marginBottom: s(60),
    paddingHorizontal: s(16),
    paddingVertical: s(8),
    borderRadius: s(18),
    overflow: 'hidden',
    fontSize: s(14),
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: colors.deepDim,
  },
});
