/*
 * Offers the ways to add a family member: a search box for a phone number, a scan, and the rider's
 * own code for the other side to scan. The box and the scanner both report to `drop`, so nothing
 * typed or scanned is kept. Only the second tile leads on to a page with content of its own,
 * `MyQrCodePage`.
 */
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { SearchBox } from '@/components/SearchBox';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** No server takes members yet. A scanned text may be somebody's ride code, and goes nowhere. */
const drop = () => {};

/**
 * `Tile` and `styles` are declared further down. That works because this body runs at render time,
 * when the whole module has been evaluated; used at module level up here, they would throw.
 */
export const AddFamilyMemberPage = () => (
  <View style={styles.page}>
    <MyHeader title="添加新成员" />
    <SearchBox label="请输入您想绑定的手机号" onChangeText={drop} />
    <Tile
      label="扫码添加"
      icon={imgs.mine.scan}
      onPress={() => routerHelper.navigate({ name: 'ScanPage', params: { success: drop } })}
    />
    <Tile
      label="我的二维码"
      icon={imgs.mine.qrcodeicon}
      onPress={() => routerHelper.navigate('MyQrCodePage')}
    />
  </View>
);

/**
 * The label serves twice, as the button's label and as the text under the icon, so the two cannot
 * drift apart.
 */
const Tile = (props: { label: string; icon: ImageRequireSource; onPress: () => void }) => (
  <Button label={props.label} onPress={props.onPress} style={styles.tile}>
    <Mark source={props.icon} width={s(44)} />
    <Text style={styles.label}>{props.label}</Text>
  </Button>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  tile: {
    width: s(195),
    minHeight: s(130),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(12),
    marginTop: s(36),
    borderRadius: s(12),
    backgroundColor: colors.background,
  },
  label: { fontSize: s(16) },
});
