import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { LatLng } from '../nearby/homePoint';

import { tripRows } from './tripRows';

/** Where from and where to: a tap leads to the choice of that end. */
export function TripPlanning({ getPosition }: { getPosition: () => LatLng }) {
  const [swap, setSwap] = useState(false);
  return (
    <View style={styles.card}>
      <Image source={imgs.home.path_bg} style={styles.path} resizeMode="contain" alt="" />
      <View style={styles.rows}>
        {tripRows(swap).map(({ label, paramsFrom }, place) => (
          <Button
            key={place}
            label={label}
            onPress={() =>
              routerHelper.navigate({
                name: 'TravelPlanningPage',
                params: paramsFrom(getPosition()),
              })
            }
            style={[styles.row, place > 0 && styles.next]}
            textStyle={styles.text}
          />
        ))}
      </View>
      <Icon
        source={imgs.home.refreshIcon2}
        label="交换起点和终点"
        onPress={() => setSwap(!swap)}
        width={s(24)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: s(12),
    paddingLeft: s(12),
    paddingRight: s(6),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  path: { width: s(14), height: s(62) },
  rows: { flex: 1, marginHorizontal: s(12) },
  row: { height: s(56), justifyContent: 'center' },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  text: { fontSize: s(18) },
});
