import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { settings } from '@/app/settings/settings';
import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { callPhone } from '@/platform/callPhone';
import { s } from '@/utils/scaleSize';

import { looks } from '../mall/parts/looks';
import { WideButton } from '../mall/parts/WideButton';

interface Line {
  topic: string;
  hours: string;
  number: string;
  /** Stands above the number. */
  caption?: string;
}

export const campaignLine: Line = {
  topic: '有关活动、线上广告问题请致电',
  hours: '周一至周五8:30-17:30',
  number: settings.hotlines.campaign,
};

const LINES: Line[] = [
  {
    topic: '有关支付问题请致电',
    hours: '周一至周日8:30-11:30 13:00-17:30',
    number: settings.hotlines.payment,
  },
  campaignLine,
];

/** A button at the edge of the screen, and the numbers that it shows. */
export function Hotline({ title = '客服热线', picture = imgs.common.kfrx_tips, lines = LINES }) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const { kftips_bg, tips_close } = imgs.common;
  return (
    <>
      <Icon
        source={picture}
        label={title}
        onPress={() => setIsOpen(true)}
        width={s(71)}
        height={s(82)}
        style={styles.button}
      />
      {isOpen && (
        <Overlay label={title} onRequestClose={close}>
          <Dimmed deep>
            <View style={styles.card}>
              <Image source={kftips_bg} style={styles.ground} resizeMode="stretch" />
              <Text style={styles.title} role="heading">
                {title}
              </Text>
              {lines.map(({ topic, hours, number, caption }) => (
                <View key={topic} style={styles.line}>
                  <Text style={looks.name}>{topic}</Text>
                  <Text style={looks.note}>{hours}</Text>
                  {!!caption && <Text style={[looks.name, styles.caption]}>{caption}</Text>}
                  <Text style={styles.number}>{number}</Text>
                  <WideButton
                    title="立即呼出"
                    onPress={() => callPhone(number)}
                    containerStyle={styles.call}
                  />
                </View>
              ))}
            </View>
            <Icon
              source={tips_close}
              label="关闭"
              onPress={close}
              width={s(30)}
              style={styles.close}
            />
          </Dimmed>
        </Overlay>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: s(500), right: 0 },
  card: { width: s(339), minHeight: s(442), paddingBottom: s(12) },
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
  caption: { marginTop: s(40) },
  number: { fontSize: s(24), fontWeight: 'bold', color: colors.primary },
  call: { width: s(180), alignSelf: 'center' },
  close: { marginTop: s(12) },
});
