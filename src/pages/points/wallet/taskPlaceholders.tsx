/*
 * Two stateless views fill the place of the task cards, one while they load and one when they
 * cannot be shown.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { PillButton } from '@/components/Pill';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../parts/looks';

// Both stand among the cards, so that they never lie over one.

export const TaskLoadingView = () => (
  <View style={styles.area}>
    <Mark source={imgs.TicketGet.loading} width={s(120)} height={s(90)} />
    <Text style={[looks.text, looks.accent]}>任务加载中...</Text>
  </View>
);

interface Props {
  why: string;
  wayOut: string;
  onPress: () => void;
}

/**
 * The reason and the way out come from the caller, so one view serves both a failed load and an
 * ended session.
 */
export const TasksMissing = ({ why, wayOut, onPress }: Props) => (
  <View style={styles.area}>
    <Mark source={imgs.TicketGet.empty} width={s(120)} />
    <Text style={[looks.text, styles.failed]}>{why}</Text>
    <PillButton text={wayOut} onPress={onPress} />
  </View>
);

/**
 * The shared minimum height keeps at least the same room when loading gives way to a failure.
 */
const styles = StyleSheet.create({
  area: { minHeight: s(200), alignItems: 'center', justifyContent: 'center' },
  failed: { color: colors.faintText },
});
