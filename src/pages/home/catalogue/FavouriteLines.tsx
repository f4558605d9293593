/*
 * Lists the rider's favourite lines, each row leading to the detail page of its line. `Loaded`
 * takes what `useFavourites` gives and hands the favourites to the function inside it; `none` is
 * its text for an empty list.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';

import type { CollectionItem } from '@/api/lineRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Loaded } from '@/components/loaded/Loaded';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { nameOf } from '@/transit/favourites/favourites';
import { useFavourites } from '@/transit/favourites/useFavourites';
import { s } from '@/utils/scaleSize';

import { FEEDBACK_SIZE } from './FeedbackButton';

/** The rider's favourite lines. */
export const FavouriteLines = () => (
  <Loaded of={useFavourites()} none="暂无收藏">
    {(favourites) => (
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {favourites.map((favourite) => (
          <FavouriteRow key={favourite.objId} favourite={favourite} />
        ))}
      </ScrollView>
    )}
  </Loaded>
);

function FavouriteRow({ favourite }: { favourite: CollectionItem }) {
  const name = nameOf(favourite);
  // The `objId` of a favourite is what the detail page takes as `lineUuid`, so the row needs no
  // further lookup.
  const params = { lineUuid: favourite.objId };
  return (
    <Button
      label={name}
      onPress={() => routerHelper.navigate({ name: 'RouteDetailPage', params })}
      style={styles.row}
    >
      <Image source={imgs.common.luxianicon} style={styles.icon} />
      <Text style={styles.name}>{name}</Text>
    </Button>
  );
}

/**
 * The bottom padding equals the room of the feedback button, so the last row can be scrolled clear
 * of it. `flex: 1` gives the name the width beside the icon, within which a long one wraps.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: FEEDBACK_SIZE },
  row: {
    minHeight: s(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    marginHorizontal: s(15),
    paddingVertical: s(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  icon: { width: s(20), height: s(20) },
  name: { flex: 1, fontSize: s(16) },
});
