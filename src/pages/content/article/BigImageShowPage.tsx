/*
 * Lays the pictures of the route parameters out in a scroll view, each as wide as the screen, with
 * a counter below. `usePicturePager` takes the first index and the page width, and gives back the
 * scroll view's props and the index that the counter shows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { myConfig } from '@/app/config';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { BottomInset } from '@/components/BottomInset';
import { EmptyPage } from '@/components/EmptyPage';
import { MyHeader } from '@/components/MyHeader';
import { usePicturePager } from '@/components/photos/usePicturePager';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import type { ContentRoutes } from '../routes';

/**
 * Both the pager and the picture style use this width; if they differed, pages and pictures would
 * drift apart.
 */
const WIDTH = myConfig.SCREEN_WIDTH;

/** Pictures on the full screen, one at a time. */
export function BigImageShowPage({
  route,
}: ScreenProps<Partial<ContentRoutes['BigImageShowPage']> | undefined>) {
  const { imgs = [], defaultIndex = 0 } = route.params ?? {};
  // The index counts from 0: for index 2 of 5 pictures the counter reads 3/5.
  const { shown, scrollProps } = usePicturePager(defaultIndex, WIDTH);

  // Comes after the hook, which must run on each render.
  if (imgs.length === 0) return <EmptyPage />;
  return (
    <View style={styles.page}>
      <MyHeader leftIconType="circle" />
      <ScrollView {...scrollProps}>
        {imgs.map(({ url }, index) => (
          <RemoteImage
            key={`${index} ${url}`}
            source={url}
            style={styles.picture}
            contentFit="contain"
            alt={`图片${index + 1}`}
          />
        ))}
      </ScrollView>
      <Text style={styles.counter}>
        <Text style={[styles.counter, styles.current]}>{shown + 1}</Text>/{imgs.length}
      </Text>
      <BottomInset />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#111111' },
  picture: { width: WIDTH, flex: 1, maxHeight: s(650) },
  counter: { paddingVertical: s(12), fontSize: s(16), textAlign: 'center', color: '#ffffff' },
  current: { color: '#ffb84d' },
});
