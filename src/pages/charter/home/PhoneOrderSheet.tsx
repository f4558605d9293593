/*
 * Tells the rider that prices in the app are estimates and offers one button for each charter
 * hotline in the settings. Pressing a button hands its number to `callPhone` and leaves the sheet
 * as it is. The label serves as the React key, so the hotlines need labels that differ from each
 * other.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { settings } from '@/app/settings/settings';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { callPhone } from '@/platform/callPhone';
import { s } from '@/utils/scaleSize';

import { look } from '../parts/look';

interface Props {
  visible: boolean;
  /**
   * Nothing in here hides the sheet: the parent has to answer by passing `visible` as false.
   */
  onClose: () => void;
}

/** For cars that can't be booked in the app. */
export const PhoneOrderSheet = ({ visible, onClose }: Props) => (
  <Sheet visible={visible} title="预定车辆租赁行程" onRequestClose={onClose} closeMark>
    <ScrollView contentContainerStyle={styles.content}>
      <View style={look.row}>
        <View style={styles.texts}>
          <Text style={styles.lead}>可拨打电话下单~</Text>
          <Text style={look.caption}>平台展示的用车价为预估价</Text>
          <Text style={look.caption}>实际价格以电话下单的用车报价为准</Text>
        </View>
        <Mark source={imgs.dz.phone} width={s(120)} height={s(90)} />
      </View>
      {settings.hotlines.charter.map(({ label, number }) => (
        <Button
          key={label}
          role="link"
          label={`${label}  ${number}`}
          onPress={() => callPhone(number)}
          style={look.card}
        >
          <Image source={imgs.dz.telpg} style={look.ground} resizeMode="stretch" />
          <Text style={[look.price, styles.hotline]}>{`${label}  ${number}`}</Text>
        </Button>
      ))}
    </ScrollView>
  </Sheet>
);

/**
 * `texts` takes the width that the picture leaves, so a long line wraps instead of pushing the
 * picture aside.
 */
const styles = StyleSheet.create({
  content: { gap: s(12), paddingHorizontal: s(16), paddingBottom: s(8) },
  texts: { flex: 1, gap: s(4) },
  lead: { fontSize: s(18), fontWeight: 'bold', color: colors.primary },
  hotline: { padding: s(14), textAlign: 'center' },
});
