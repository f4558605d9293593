/*
 * Lists the rider's favourite lines as rows that open the detail page of their line. Until
 * `useFavourites` supplies a list it shows the loading view.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { LoadingView } from '@/components/LoadingView';
import { nameOf } from '@/transit/favourites/nameOf';
import { useFavourites } from '@/transit/favourites/useFavourites';

import { FavouriteRow } from './FavouriteRow';
import { FEEDBACK_SIZE } from './FeedbackButton';

const openLine = (lineUuid: string) =>
  routerHelper.navigate({ name: 'RouteDetailPage', params: { lineUuid } });

/** The rider's favourite lines. */
export function RouteCollectList() {
  const { favourites } = useFavourites();
  // Missing and empty differ here: without a list the page waits, whereas an empty array goes on
  // to the single row that has no `onPress` and so cannot be pressed.
  if (!favourites) return <LoadingView />;
  return (
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {favourites.map((favourite) => (
        <FavouriteRow
          key={favourite.objId}
          name={nameOf(favourite)}
          onPress={() => openLine(favourite.objId)}
        />
      ))}
      {favourites.length === 0 && <FavouriteRow name="暂无收藏" />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: FEEDBACK_SIZE } });
