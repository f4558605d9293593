import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { s } from '@/utils/scaleSize';

import { BlueButton } from '../shared/BlueButton';

const TEXT_HEIGHT = s(420);

/** What a rider reads before booking. The back key does what the button does. */
export const InstructionsSheet = ({ html, onClose }: { html: string; onClose: () => void }) => (
  <Overlay label="乘车须知" onRequestClose={onClose}>
    <Dimmed deep>
      <View style={styles.sheet}>
        <Image source={imgs.aiBus.ccxz} style={styles.picture} />
        <View style={styles.text}>
          <WebViewHtmlView content={html} maxHeight={TEXT_HEIGHT} keepsPictures />
        </View>
      </View>
      <BlueButton title="我知道了" onPress={onClose} style={styles.button} />
    </Dimmed>
  </Overlay>
);

const styles = StyleSheet.create({
  // The picture begins with clear space, which a small phone needs for the button.
  sheet: { marginTop: -s(40) },
  picture: { width: s(375), height: s(623) },
  text: { position: 'absolute', top: s(165), left: s(45), width: s(285), height: TEXT_HEIGHT },
  button: { width: s(300) },
});
