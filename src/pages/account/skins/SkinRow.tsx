/*
 * Draws one skin as a card with two tap areas side by side: the large one picks the skin like a
 * radio button, the small one opens its preview. The row keeps no state: the parent says through
 * `picked` which skin is chosen and hears of a tap through `onPick`. Expiry disables the picking
 * and changes the thumbnail for another picture, but leaves the preview open.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { UserSkin } from '@/api/skin';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { badgeOf, isExpired } from '@/codes/skins/holding';
import { Button } from '@/components/Button';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  skin: UserSkin;
  picked: boolean;
  onPick: () => void;
}

/** One of the rider's skins. An expired one can only be looked at. */
export function SkinRow({ skin, picked, onPick }: Props) {
  // A skin without its type record gets a bare one with just `skinType`. The name then falls back
  // to an empty text, and the preview still receives an object, so it does not take the route for
  // one without a skin.
  const look = skin.tblSkinType ?? { skinType: skin.skinType };
  const { skinName = '', skinIntroduce, thumbnail, skinUrlTen } = look;
  // Used twice: drawn in the corner and added to the button's label. An empty name or badge is
  // filtered out of the label, so that no comma is left over: 'A' and 'B' give 'A，B', 'A' alone
  // stays 'A'.
  const badge = badgeOf(skin);
  // Hands over the type record, not the rider's holding, since the preview page reads the picture
  // and the name from the former.
  const preview = () =>
    routerHelper.navigate({ name: 'PreviewSkinPage', params: { skinItem: look } });

  // `styles.picked` comes second in the list so that its border colour wins over the card's.
  return (
    <View style={[styles.card, picked && styles.picked]}>
      <Button
        label={[skinName, badge].filter(Boolean).join('，')}
        role="radio"
        checked={picked}
        disabled={isExpired(skin)}
        onPress={onPick}
        style={styles.choice}
      >
        <RemoteImage source={isExpired(skin) ? skinUrlTen : thumbnail} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.name}>{skinName}</Text>
          <Text style={styles.introduction}>{skinIntroduce}</Text>
        </View>
      </Button>
      <Button label={`预览${skinName}`} onPress={preview} style={styles.previewArea}>
        <Text style={styles.preview}>预览</Text>
      </Button>
      <View style={styles.checkPlace}>
        {picked && <Image source={imgs.mine.skin_sel} style={styles.check} />}
      </View>
      {!!badge && <Text style={styles.badge}>{badge}</Text>}
    </View>
  );
}

/**
 * The card has a border in its own background colour at all times, so picking changes a colour and
 * not the size. The badge is positioned absolutely and takes no room in the row, which is why the
 * preview and the check mark need a top margin to stay clear of it. `overflow: 'hidden'` cuts the
 * badge to the card's rounded corner.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: s(1),
    borderColor: colors.surface,
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  picked: { borderColor: colors.primary },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: s(12), padding: s(14) },
  icon: { width: s(50), height: s(50), borderRadius: s(8) },
  texts: { flex: 1, gap: s(4) },
  name: { fontSize: s(15), fontWeight: '500' },
  introduction: { fontSize: s(12), color: colors.secondaryText },
  /** Lower than the badge. */
  previewArea: { minHeight: s(44), justifyContent: 'center', padding: s(8), marginTop: s(20) },
  preview: {
    paddingHorizontal: s(10),
    paddingVertical: s(4),
    borderRadius: s(12),
    borderWidth: 1,
    borderColor: colors.primary,
    fontSize: s(12),
    color: colors.primary,
  },
  /** Kept free in the other rows, so that nothing moves when one is picked. */
  checkPlace: { width: s(22), marginTop: s(20), marginRight: s(12) },
  check: { width: s(22), height: s(22) },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: s(8),
    paddingVertical: s(2),
    borderBottomLeftRadius: s(10),
    fontSize: s(11),
    color: colors.primary,
    backgroundColor: '#FBE9EA',
  },
});
