/*
 * Draws the ticket's face and, below it, a strip that depends on the card. Without a card there is
 * only the face. With a card the strip's background appears, and only a truthy isOrder fills it
 * with the button and the two validity times. The component keeps no state and passes a press on
 * to its caller.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { ElderlyCardRecord } from '@/api/elderlyCard';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

interface Props {
  /** Nothing before it has come. */
  card?: ElderlyCardRecord | null;
  /**
   * Called by the button in the strip, so it can't happen before there is a card with isOrder set.
   */
  onUse: () => void;
}

/** The code as a ticket. Its strip tells how long it holds, once it has been issued. */
export const ElderlyTicket = ({ card, onUse }: Props) => (
  <View>
    <View accessible style={styles.face}>
      <Image source={imgs.integral.elderlyBus} resizeMode="stretch" style={styles.ground} />
      <Text style={styles.name}>敬老乘车码</Text>
      <Text style={styles.scope}>本市全程票价2元及以下的线路可用</Text>
    </View>
    {card && (
      <View>
        <Image source={imgs.integral.ring} resizeMode="stretch" style={styles.ground} />
        <View style={styles.strip}>
          {!!card.isOrder && (
            <>
              <View style={styles.head}>
                <Text style={styles.title}>敬老乘车码</Text>
                <UIButton title="去使用" onPress={onUse} containerStyle={styles.use} />
              </View>
              <Validity label="有效期开始" time={card.startValidTime} />
              <Validity label="有效期结束" time={card.endValidTime} />
            </>
          )}
        </View>
      </View>
    )}
  </View>
);

/**
 * Label and time are read out as one element. A null or missing time leaves the label with nothing
 * beside it.
 */
const Validity = ({ label, time }: { label: string; time?: string | null }) => (
  <View accessible style={styles.validity}>
    <Text style={styles.time}>{label}</Text>
    <Text style={styles.time}>{time}</Text>
  </View>
);

/**
 * The ground images are out of the layout and stretch to the size that the texts give their
 * parent. Minimum heights let large type grow, and an empty strip still keeps its 64.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', width: '100%', height: '100%' },
  face: { minHeight: s(87), justifyContent: 'center', gap: s(2), paddingVertical: s(10) },
  name: { marginLeft: s(14), fontSize: s(22), fontWeight: 'bold', color: colors.surface },
  scope: { width: s(170), marginLeft: s(14), fontSize: s(14), color: colors.surface },
  strip: { minHeight: s(64), gap: s(4), paddingHorizontal: s(14), paddingVertical: s(10) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: s(18), fontWeight: 'bold' },
  validity: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: s(6) },
  time: { fontSize: s(16), color: colors.secondaryText },
  use: { width: s(96), height: s(44) },
});
