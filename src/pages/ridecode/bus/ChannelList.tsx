/*
 * Lists pay channels as buttons inside the dialog that changes the default one. A tap either hands
 * the channel to onChoose or, if it is blocked, only tells why.
 */
import { StyleSheet, View } from 'react-native';

import type { PayChannel } from '@/api/payRecords';
import { Button } from '@/components/Button';
import { toastUtil } from '@/components/overlay/toast';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { payWayOf, spoken } from '../shared/payWays';
import { PayWayRow } from '../shared/PayWayRow';

import { isBlocked } from './payChannels';

interface Props {
  channels: PayChannel[];
  onChoose: (channel: PayChannel) => void | Promise<void>;
}

/** The channels that the rider has opened. One that can't pay for a ride is paled. */
export const ChannelList = ({ channels, onChoose }: Props) =>
  channels.map((channel) => {
    const way = payWayOf(channel);
    // Channels of an unknown kind have no name or picture to show, so they are skipped.
    if (!way) return null;
    const choose = () =>
      isBlocked(channel) ? toastUtil.message('此账号余额不足') : onChoose(channel);
    // A blocked row stays pressable, so that its tap can explain itself.
    return (
      <Button key={channel.accountNo} label={spoken(way)} onPress={choose} style={styles.row}>
        <PayWayRow way={way} />
        {isBlocked(channel) && <View style={styles.veil} />}
      </Button>
    );
  });

/**
 * After a six-digit colour, the digits 99 mean an opacity of 153/255, or 60%.
 */
const styles = StyleSheet.create({
  row: { minHeight: s(52), justifyContent: 'center' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: `${colors.surface}99` },
});
