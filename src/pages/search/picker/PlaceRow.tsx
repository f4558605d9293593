/*
 * Draws one found place as a row that can be tapped, with its name, its address if it has one, and
 * an icon.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { Place } from '@/api/mapService';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  place: Place;
  onPress: () => void;
}

export function PlaceRow({ place, onPress }: Props) {
  // The service writes a missing address as an empty list.
  const address = typeof place.address === 'string' ? place.address : '';
  // An address that is missing or not a string has become empty text by now, so it adds neither a
  // stray comma to the label nor a blank second line.
  return (
    <Button
      label={[place.name, address].filter(Boolean).join('，')}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text style={styles.name}>{place.name}</Text>
        {!!address && (
          <Text style={styles.address} numberOfLines={1}>
            {address}
          </Text>
        )}
      </View>
      <Image source={imgs.routedetail.daohang} style={styles.icon} />
    </Button>
  );
}

/**
 * The minimum height keeps a row without an address as tall as 60, while larger text can still
 * make a row grow.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: s(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    marginHorizontal: s(16),
    paddingVertical: s(8),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  texts: { flex: 1, gap: s(2) },
  name: { fontSize: s(16) },
  address: { fontSize: s(13), color: colors.secondaryText },
  icon: { width: s(20), height: s(20) },
});
