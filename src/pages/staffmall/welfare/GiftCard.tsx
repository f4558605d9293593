import { StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { Button } from '@/components/Button';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { picturesOf } from '@/missions/groups';
import { looks } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

import { GiftButton } from './GiftButton';
import type { GiftState } from './gifts';
import { PriceTag } from './PriceTag';

interface Props {
  set: Mission;
  state: GiftState;
  onOpen: () => void;
}

/** One gift set in a grid of two columns. It opens in any state. */
export const GiftCard = ({ set, state, onOpen }: Props) => (
  <View style={styles.card}>
    <Button label={set.missionName ?? ''} onPress={onOpen} style={styles.set}>
      <RemoteImage source={picturesOf(set)[0]} style={styles.picture} />
      <Text style={[looks.name, styles.name]}>{set.missionName}</Text>
    </Button>
    <PriceTag set={set} />
    <View style={styles.foot}>
      <GiftButton state={state} name={set.missionName} isFaded={!!set.ordered} onPress={onOpen} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: '48.5%',
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  set: { flexGrow: 1 },
  picture: { aspectRatio: 1, backgroundColor: colors.line },
  name: { padding: s(8), textAlign: 'center' },
  foot: { paddingHorizontal: s(14), paddingBottom: s(12) },
});
