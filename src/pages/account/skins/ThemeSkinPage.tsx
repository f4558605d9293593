import { ScrollView, StyleSheet, View } from 'react-native';

import { skinInUse } from '@/codes/skins/holding';
import { LoadingView } from '@/components/LoadingView';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { SkinRow } from './SkinRow';
import { useSkins } from './useSkins';

/** What the ride codes wear: the rider picks a skin, looks at it, and applies it. */
export function ThemeSkinPage() {
  const { skins, picked, pick, apply } = useSkins();
  const applied = picked?.skinType === skinInUse(skins ?? [])?.skinType;
  return (
    <View style={styles.page}>
      <MyHeader title="主题皮肤" />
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
        {!skins && <LoadingView />}
        {skins?.map((skin) => (
          <SkinRow
            key={skin.skinType}
            skin={skin}
            picked={skin.skinType === picked?.skinType}
            onPick={() => pick(skin)}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <UIButton
          title={applied ? '已应用当前主题' : '应用所选主题'}
          disabled={applied}
          onPress={() => picked && apply(picked)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { gap: s(12), padding: s(15) },
  heading: { fontSize: s(16), fontWeight: 'bold' },
  frame: { height: s(140), borderRadius: s(12), overflow: 'hidden', backgroundColor: colors.line },
  footer: { alignItems: 'center', paddingVertical: s(12), backgroundColor: colors.surface },
});
