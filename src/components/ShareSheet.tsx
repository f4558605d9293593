/*
 * Shows two WeChat targets side by side on a `Sheet` and hands the chosen one to the caller as a
 * scene. It holds no state: the caller owns `visible` and must turn it off in `onClose`, which
 * runs both for a dismissal and before each share.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import type { WechatScene } from '@/platform/wechat/WechatSdk';
import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { Mark } from './Mark';
import { Sheet } from './Sheet';
import { Text } from './Text';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Runs after `onClose`. */
  onShare: (scene: WechatScene) => void;
  /** While what is to be shared has not come. */
  disabled?: boolean;
  backdropCloses?: boolean;
}

/** Asks where in WeChat a link or a picture shall go. */
export function ShareSheet({ visible, onClose, onShare, disabled = false, backdropCloses }: Props) {
  // `as const` keeps each `scene` as the literal 0 or 1 instead of any number, so it can be passed
  // on as a `WechatScene`.
  const targets = [
    { scene: 0, label: '微信好友', picture: imgs.TicketGet.friends },
    { scene: 1, label: '微信朋友圈', picture: imgs.TicketGet.wechat },
  ] as const;

  const share = (scene: WechatScene) => {
    // The sheet can still be tapped while it slides away.
    if (!visible) return;
    // Closing comes first, so once the caller has rendered with `visible` false, a second tap
    // stops at the check above and shares nothing.
    onClose();
    onShare(scene);
  };

  return (
    <Sheet
      visible={visible}
      title="分享到"
      onRequestClose={onClose}
      backdropCloses={backdropCloses}
    >
      <View style={styles.targets}>
        {targets.map(({ scene, label, picture }) => (
          <Button
            key={scene}
            label={label}
            disabled={disabled}
            onPress={() => share(scene)}
            style={[styles.target, disabled && styles.waiting]}
          >
            <Mark source={picture} width={s(48)} />
            <Text style={styles.label}>{label}</Text>
          </Button>
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  targets: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: s(8) },
  target: { minWidth: s(110), alignItems: 'center', gap: s(8) },
  waiting: { opacity: 0.4 },
  label: { fontSize: s(14) },
});
