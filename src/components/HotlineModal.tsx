/*
 * Shows a titled card of phone lines over the dimmed screen, each with its hours, its number and a
 * button that calls it. The caller owns the visibility: the cross and the overlay's close request
 * only run `closeFun`, and the card stays until `modalVisible` turns false.
 */
import { Image, StyleSheet, View } from 'react-native';

import { settings } from '@/app/settings/settings';
import { imgs } from '@/assets/imgs';
import { callPhone } from '@/platform/callPhone';
import { s } from '@/utils/scaleSize';

import { Icon } from './Icon';
import { Dimmed } from './overlay/Dimmed';
import { Overlay } from './overlay/Overlay';
import { PillButton } from './Pill';
import { Text } from './Text';
import { colors } from './theme';

export interface PhoneLine {
  /**
   * Also the React key in the modal, so two lines of one list must not share a topic.
   */
  topic: string;
  hours: string;
  number: string;
  /** Stands above the number. */
  caption?: string;
}

/**
 * The number is read from the settings once, when this module loads.
 */
const paymentLine: PhoneLine = {
  topic: '有关支付问题请致电',
  hours: '周一至周日8:30-11:30 13:00-17:30',
  number: settings.hotlines.payment,
};

export const campaignLine: PhoneLine = {
  topic: '有关活动、线上广告问题请致电',
  hours: '周一至周五8:30-17:30',
  number: settings.hotlines.campaign,
};

interface Props {
  modalVisible: boolean;
  closeFun: () => void;
  title: string;
  /** Without them, both of the operator's. */
  lines?: PhoneLine[];
}

export function HotlineModal({ modalVisible, closeFun, title, ...props }: Props) {
  // Only a missing list gets the default: an empty array shows the title with no lines below it.
  const { lines = [paymentLine, campaignLine] } = props;
  if (!modalVisible) return null;
  return (
    <Overlay label={title} onRequestClose={closeFun}>
      <Dimmed deep>
        <View style={styles.card}>
          <Image source={imgs.common.kftips_bg} style={styles.ground} resizeMode="stretch" />
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          {lines.map((line) => (
            <Line key={line.topic} {...line} />
          ))}
        </View>
        <Icon source={imgs.common.tips_close} label="关闭" onPress={closeFun} width={s(30)} />
      </Dimmed>
    </Overlay>
  );
}

/**
 * The spoken label carries the number, because the visible text of the button is the same on every
 * line.
 */
const Line = ({ topic, hours, number, caption }: PhoneLine) => (
  <View style={styles.line}>
    <Text style={styles.topic}>{topic}</Text>
    <Text style={styles.hours}>{hours}</Text>
    {!!caption && <Text style={[styles.topic, styles.caption]}>{caption}</Text>}
    <Text style={styles.number}>{number}</Text>
    <PillButton
      text="立即呼出"
      label={`立即呼出，${number}`}
      size="large"
      onPress={() => callPhone(number)}
    />
  </View>
);

/**
 * Lines grow to share the height that the title leaves of the card's minimum; more of them make
 * the card higher, and its picture stretches along.
 */
const styles = StyleSheet.create({
  card: {
    width: s(339),
    minHeight: s(442),
    marginBottom: s(12),
    paddingBottom: s(12),
    borderRadius: s(16),
    overflow: 'hidden',
  },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  title: {
    height: s(100),
    paddingTop: s(24),
    paddingLeft: s(24),
    fontSize: s(24),
    fontWeight: 'bold',
    color: colors.surface,
  },
  line: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(3),
    paddingVertical: s(6),
  },
  topic: { fontSize: s(15), fontWeight: 'bold' },
  hours: { fontSize: s(12), color: colors.faintText },
  caption: { marginTop: s(40) },
  number: { fontSize: s(24), fontWeight: 'bold', color: colors.primary },
});
