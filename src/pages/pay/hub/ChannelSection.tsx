import { StyleSheet, View } from 'react-native';

import { useReload } from '@/app/useReload';
import { Loaded } from '@/components/loaded/Loaded';
import { FAILED } from '@/components/loaded/LoadFailure';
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
  /** Leads on while nobody knows its state. */
  unread?: Channel;
  /** Whether a return asks again. */
  reloads: boolean;
}

const isNever = () => false;

/** The ways to pay for one kind of ride code. */
export function ChannelSection<One>(props: Props<One>) {
  const { title, ask, rowOf, none, unread, reloads } = props;
  const load = useLoad(ask);
  const { state } = load.now;
  useReload(() => reloads && load.reload(), { needsLogin: true });
  const rowsOf = (channels: One[]) =>
    channels.length === 0 && none ? [none] : channels.map((one) => rowOf(one, load.reload));
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {unread && state !== 'there' ? (
        <ChannelRow {...unread} word={state === 'failed' ? FAILED : undefined} />
      ) : (
        <Loaded of={load} isNone={isNever} small>
          {(channels) => rowsOf(channels).map((row, index) => <ChannelRow key={index} {...row} />)}
        </Loaded>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: s(8) },
  title: { marginHorizontal: s(8), fontSize: s(14), color: colors.secondaryText },
});
