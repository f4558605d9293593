/*
 * Draws a card for each favourite line, or a single card with a hint when the list is empty. The
 * list comes from the parent and is not changed here. A tap leads through `openLine` to the line's
 * page, or to the login page where nobody is logged in.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { CollectionItem } from '@/api/lineRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ShadowCard } from '@/components/ShadowCard';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { nameOf } from './favourites';

async function openLine({ objId, lineUuid }: CollectionItem): Promise<void> {
  // Favourites are added with the line's id as `objId`, so it can stand in where `lineUuid` is
  // null or missing. An empty `lineUuid` is passed on as it is.
  const params = { lineUuid: lineUuid ?? objId };
  // The login is asked for at the tap, since it may have changed after the cards were drawn. The
  // login page is not told which line was wanted.
  if (await isUserLogin()) routerHelper.navigate({ name: 'RouteDetailPage', params });
  else routerHelper.navigate('LoginPage');
}

/** The home tabs' cards of favourite lines. */
export const CollectionList = ({ collectionList }: { collectionList: CollectionItem[] }) => (
  <View style={styles.list}>
    {collectionList.map((favourite) => (
      <ShadowCard key={favourite.objId} cornerRadius={s(8)}>
        <Button
          label={nameOf(favourite)}
          onPress={() => openLine(favourite)}
          style={styles.favourite}
        >
          <Image source={imgs.common.luxianicon} style={styles.icon} />
          <Text style={styles.name}>{nameOf(favourite)}</Text>
        </Button>
      </ShadowCard>
    ))}
    {collectionList.length === 0 && (
      <ShadowCard cornerRadius={s(8)} style={styles.none}>
        <Text style={styles.hint}>您还没有收藏过路线</Text>
      </ShadowCard>
    )}
  </View>
);

/**
 * `minHeight` together with `flex: 1` on the name lets a long name wrap and the card grow.
 */
const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: s(10), paddingVertical: s(10) },
  favourite: {
    minHeight: s(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    paddingHorizontal: s(16),
    paddingVertical: s(10),
  },
  icon: { width: s(20), height: s(20) },
  name: { flex: 1, fontSize: s(16), fontWeight: 'bold' },
  none: { alignItems: 'center', paddingVertical: s(24), paddingHorizontal: s(16) },
  hint: { fontSize: s(15), textAlign: 'center', color: colors.secondaryText },
});
