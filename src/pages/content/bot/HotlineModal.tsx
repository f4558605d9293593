/*
 * Shows the two hotlines in an overlay, each with its hours and a button that calls it. Visibility
 * belongs to the parent: the close icon and the overlay's own close request both just call
 * `closeFun`.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';

import { settings } from '@/app/settings/settings';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { callPhone } from '@/platform/callPhone';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';

/**
 * Built once, when the module loads, so a number that changes in the settings later doesn't reach
 * this list. `matter` is also the key of a block and must differ between entries.
 */
const hotlines = [
  {
    matter: '有关支付问题请致电',
    hours: '周一至周日8:30-11:30 13:00-17:30',
    number: settings.hotlines.payment,
  },
  {
    matter: '有关活动、线上广告问题请致电',
    hours: '周一至周五8:30-17:30',
    number: settings.hotlines.campaign,
  },
];

interface Props {
  modalVisible: boolean;
  /**
   * Has to set `modalVisible` to false, since nothing in here hides the overlay.
   */
  closeFun: () => void;
}

/**
 * While hidden this returns `false`, which React draws as nothing, so the overlay is not mounted
 * at all. Both call buttons show the same words; the label adds the number so that a screen reader
 * tells them apart.
 */
export const HotlineModal = ({ modalVisible, closeFun }: Props) =>
  modalVisible && (
    <Overlay label="电话客服" onRequestClose={closeFun}>
      <Dimmed deep>
        <ImageBackground
          source={imgs.common.kftips_bg}
          resizeMode="stretch"
          style={styles.panel}
          imageStyle={styles.ground}
        >
          <Text style={styles.title} role="heading">
            电话客服
          </Text>
          {hotlines.map(({ matter, hours, number }) => (
            <View key={matter} style={styles.block}>
              <Text style={looks.headline}>{matter}</Text>
              <Text style={looks.small}>{hours}</Text>
              <View style={styles.line}>
                <Text style={styles.number}>{number}</Text>
                <Button
                  label={`立即呼出，${number}`}
                  onPress={() => callPhone(number)}
                  style={styles.call}
                >
                  <Text style={styles.callText}>立即呼出</Text>
                </Button>
              </View>
            </View>
          ))}
        </ImageBackground>
        <Icon source={imgs.common.tips_close} label="关闭" onPress={closeFun} width={s(30)} />
      </Dimmed>
    </Overlay>
  );

/**
 * The panel may grow past its minimum height, and the picture stretches with it. At the minimum,
 * before scaling, 442 less the title's 98, the padding of 20 and two gaps of 16 leaves 292, which
 * the two blocks share through `flexGrow`.
 */
const styles = StyleSheet.create({
  panel: {
    width: s(339),
    minHeight: s(442),
    gap: s(16),
    marginBottom: s(12),
    paddingBottom: s(20),
  },
  ground: { width: '100%', height: '100%' },
  title: {
    height: s(98),
    paddingTop: s(28),
    paddingLeft: s(24),
    fontSize: s(22),
    fontWeight: 'bold',
    color: colors.surface,
  },
  block: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: s(8),
    marginHorizontal: s(16),
    paddingHorizontal: s(16),
    paddingVertical: s(10),
    borderRadius: s(10),
    backgroundColor: colors.background,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  number: { flex: 1, fontSize: s(20), fontWeight: 'bold', color: colors.primary },
  call: {
    minHeight: s(44),
    justifyContent: 'center',
    paddingHorizontal: s(18),
    borderRadius: s(22),
    backgroundColor: colors.primary,
  },
  callText: { fontSize: s(14), color: colors.surface },
});
