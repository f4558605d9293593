/*
 * Draws one button that is the prompt for a photo and, once there is one, its preview. It keeps no
 * state: the presence of `photo` decides both the label and the content, and the caller's
 * `onPress` has to bring about a new one.
 */
import { Image, StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { fieldStyles } from '../shared/Section';

import type { UploadedPhoto } from './RefundDraft';

interface Props {
  /** What the photo is to show. */
  subject: string;
  /**
   * Absent until there is a photo to show; the prompt stands in its place.
   */
  photo?: UploadedPhoto;
  /**
   * Runs for a first photo and for a replacement alike.
   */
  onPress: () => Promise<void>;
}

/** The application's one photo, or the place for it. */
export function PhotoArea({ subject, photo, onPress }: Props) {
  // Serves as label and as visible prompt: the subject 第三方扣费截图 gives 点击上传第三方扣费截图.
  const tip = `点击上传${subject}`;
  // The picture's source uses `||`, so an empty `url` falls back to `applyUserUrl` just as a null
  // one does.
  return (
    <Button
      label={photo ? `已上传${subject}，点击更换` : tip}
      onPress={onPress}
      style={styles.area}
    >
      {photo ? (
        <RemoteImage
          source={photo.url || photo.applyUserUrl}
          contentFit="contain"
          style={fieldStyles.photo}
        />
      ) : (
        <>
          <Image source={imgs.refund.sc_ic} style={styles.icon} />
          <Text style={styles.tip}>{tip}</Text>
          <Text style={styles.limits}>支持JPG、PNG格式，大小不超过5MB</Text>
          <Text style={styles.choose}>选择文件</Text>
        </>
      )}
    </Button>
  );
}

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    gap: s(6),
    padding: s(14),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.placeholder,
    borderRadius: s(8),
  },
  icon: { width: s(36), height: s(36) },
  tip: { fontSize: s(14) },
  limits: { fontSize: s(12), textAlign: 'center', color: colors.faintText },
  choose: { fontSize: s(14), fontWeight: 'bold', color: colors.primary },
});
