/*
 * Shows a picture that fills the page below the header, with a button over it that leads on to the
 * bus page.
 */
import { Image, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { MyHeader } from '@/components/MyHeader';
import { s } from '@/utils/scaleSize';

import { BlueButton } from '../shared/BlueButton';
import { look } from '../shared/look';

/**
 * Replacing puts the bus page in this one's place, so going back from there does not return to the
 * picture.
 */
const enter = () => routerHelper.replace({ name: 'AiBusPage' });

export const AiBusInfoPage = () => (
  <View style={look.fill}>
    <MyHeader title="关于无人驾驶车辆" />
    <Image source={imgs.aiBus.bj} style={styles.picture} resizeMode="cover" />
    <BlueButton title="跳过" plain small onPress={enter} style={styles.skip} />
  </View>
);

const styles = StyleSheet.create({
  picture: { flex: 1, width: '100%' },
  skip: { position: 'absolute', bottom: s(40), alignSelf: 'center', minWidth: s(120) },
});
