import { StyleSheet, View } from 'react-native';

import { useEvent } from '@/app/useEvent';
import { useReload } from '@/app/useReload';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { ChannelRow, type Channel } from '../channels/ChannelRow';

interface Props<One> {
  title: string;
  /** Asks for the channels; gives nothing where it failed. Keeps its identity. */
  ask: () => Promise<One[] | undefined>;
  rowOf: (channel: One, reload: () => Promise<unknown>) => Channel;
  /** Stands in place of the rows when there are none. */
  none?: Channel;
}

const isNever = () => false;

/** The ways to pay for one kind of ride code. */
export function ChannelSection<One>({ title, ask, rowOf, none }: Props<One>) {
  const load = useLoad(ask);
  const comeBack = useReload(load.reload, { needsLogin: true });
  // The rider may have signed in a pay app that has said nothing of it.
  useEvent('upDateTimeOut', comeBack);
  const rowsOf = (channels: One[]) =>
    channels.length === 0 && none ? [none] : channels.map((one) => rowOf(one, load.reload));
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Loaded of={load} isNone={isNever} small>
        {(channels) => rowsOf(channels).map((row, index) => <ChannelRow key={index} {...row} />)}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: s(8) },
  title: { marginHorizontal: s(8), fontSize: s(14), color: colors.secondaryText },
});
