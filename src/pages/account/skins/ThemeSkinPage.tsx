/*
 * Loads the user's skin list, previews one skin and applies it on request. The page component owns
 * the loading and hands the list and its reload function down; the inner component keeps nothing
 * but the rider's local choice. Everything drawn follows from that choice or, without one, from
 * the skin in use in the list. After a skin is applied and the list reloaded, the choice is
 * dropped and the list alone decides again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getUserSkinList } from '@/api/account';
import { rowsOf } from '@/api/answers';
import type { UserSkin } from '@/api/skin';
import { skinInUse } from '@/codes/skins/holding';
import { wearSkin } from '@/codes/skins/wearSkin';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { SkinRow } from './SkinRow';

/**
 * Kept outside the component, so that useLoad gets the same function on every render.
 */
const loadSkins = () => rowsOf(getUserSkinList());

/** What the ride codes wear. */
export function ThemeSkinPage() {
  const held = useLoad(loadSkins);
  return (
    <View style={styles.page}>
      <MyHeader title="主题皮肤" />
      <Loaded of={held} none="暂无可用皮肤">
        {(skins) => <SkinChoice skins={skins} reload={held.reload} />}
      </Loaded>
    </View>
  );
}

interface Props {
  skins: UserSkin[];
  reload: () => Promise<unknown>;
}

/** The rider picks a skin, looks at it, and applies it. */
function SkinChoice({ skins, reload }: Props) {
  const [choice, choose] = useState<UserSkin>();
  const inUse = skinInUse(skins);
  // Until a row is tapped, the preview and the marked row follow the skin in use.
  const picked = choice ?? inUse;
  // Compared by skinType and not by object, because a reload may bring new objects for the same
  // skins.
  const applied = picked?.skinType === inUse?.skinType;

  const apply = async () => {
    // The order matters: the list is reloaded only once the skin is worn, and the choice is
    // cleared only once the reload gave something. Cleared earlier, the preview would jump back to
    // the skin that the old list has in use.
    if (picked && (await wearSkin(picked)) && (await reload())) choose(undefined);
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.heading} role="heading">
          当前主题
        </Text>
        <View style={styles.frame}>
          <RemoteImage
            source={picked?.tblSkinType?.skinUrlNine}
            style={StyleSheet.absoluteFill}
            contentFit="contain"
            alt={picked?.tblSkinType?.skinName ?? undefined}
          />
        </View>
        <Text style={styles.heading} role="heading">
          选择主题
        </Text>
        {skins.map((skin) => (
          <SkinRow
            key={skin.skinType}
            skin={skin}
            picked={skin.skinType === picked?.skinType}
            onPick={() => choose(skin)}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <UIButton
          title={applied ? '已应用当前主题' : '应用所选主题'}
          disabled={applied}
          onPress={apply}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { gap: s(12), padding: s(15) },
  heading: { fontSize: s(16), fontWeight: 'bold' },
  frame: { height: s(140), borderRadius: s(12), overflow: 'hidden', backgroundColor: colors.line },
  footer: { alignItems: 'center', paddingVertical: s(12), backgroundColor: colors.surface },
});
