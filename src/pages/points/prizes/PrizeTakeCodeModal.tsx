/*
 * Shows the pick-up code of a prize in a framed card, with the rules as scrolling HTML inside the
 * pick-up content and a button below.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { OfflineTakeCode } from '@/api/missionRecords';
import { PrizeFrame } from '@/components/PrizeFrame';
import { Text } from '@/components/Text';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { PickUpContent } from '@/missions/PickUpContent';
import { s } from '@/utils/scaleSize';

import { dialogLooks } from '../parts/CentredDialog';
import { looks } from '../parts/looks';
import { WideButton } from '../parts/WideButton';

interface Props {
  code: OfflineTakeCode;
  /** HTML */
  rules: string;
  /**
   * Called by the frame and by the button alike. The prizes page passes closePickUp, which also
   * loads the list again.
   */
  onClose: () => void;
}

/** The pick-up code of a gift, with its rules. A tap beside it does nothing. */
export const PrizeTakeCodeModal = ({ code, rules, onClose }: Props) => (
  <PrizeFrame label={`${code.prizeName ?? ''}领取码`} onClose={onClose} width={345}>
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
  </PrizeFrame>
);

/**
 * The card may shrink when the frame is short of room. The rules take the height of their content
 * up to 200, scaled, and scroll beyond that; without flexGrow 0 a ScrollView would stretch to fill
 * the space.
 */
const styles = StyleSheet.create({
  card: { flexShrink: 1, paddingTop: s(20) },
  rules: { flexGrow: 0, alignSelf: 'stretch', maxHeight: s(200) },
});
