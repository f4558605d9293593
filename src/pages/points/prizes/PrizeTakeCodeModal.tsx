import { ScrollView, StyleSheet, View } from 'react-native';

import type { OfflineTakeCode } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { s } from '@/utils/scaleSize';

import { dialogLooks } from '../mall/parts/CentredDialog';
import { looks } from '../mall/parts/looks';
import { WideButton } from '../mall/parts/WideButton';
import { PickUpContent } from '../missions/PickUpContent';

interface Props {
  code: OfflineTakeCode;
  /** HTML */
  rules: string;
  onClose: () => void;
}

/** The pick-up code of a gift, with its rules. A tap beside it does nothing. */
export const PrizeTakeCodeModal = ({ code, rules, onClose }: Props) => (
  <Overlay label={`${code.prizeName ?? ''}领取码`} onRequestClose={onClose}>
    <Dimmed deep>
      <View style={styles.dialog}>
        <Icon
          source={imgs.eighthBridges.close_icon}
          label="关闭"
          onPress={onClose}
          width={s(28)}
          style={styles.close}
        />
        <View style={[looks.card, styles.card]}>
          <Text style={dialogLooks.title} role="heading">
            {code.prizeName}
          </Text>
          <PickUpContent code={code}>
            <ScrollView style={styles.rules}>
              <WebViewHtmlView content={rules || '<p></p>'} keepsPictures />
            </ScrollView>
          </PickUpContent>
          <WideButton title="好的" onPress={onClose} />
        </View>
      </View>
    </Dimmed>
  </Overlay>
);

const styles = StyleSheet.create({
  dialog: { width: s(345), maxHeight: '94%' },
  close: { alignSelf: 'flex-end' },
  card: { flexShrink: 1, paddingTop: s(20) },
  rules: { flexGrow: 0, alignSelf: 'stretch', maxHeight: s(200) },
});
