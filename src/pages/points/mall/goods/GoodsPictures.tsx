/*
 * Shows goods pictures in a carousel that seems endless, with a counter, and opens the album at
 * the tapped picture. `useCarousel` supplies the current index and the scroll handling, while the
 * opened index is kept here and handed to the album as its first picture. Without pictures the
 * carousel and counter are left out, but the area and its children remain.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useCarousel } from '@/components/adverts/useCarousel';
import { Button } from '@/components/Button';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../../parts/looks';

import { GoodsAlbum } from './GoodsAlbum';

interface Props {
  pictures: string[];
  /** Lies over the pictures. */
  children?: ReactNode;
}

/**
 * One size serves the frame, the pictures and the carousel's step; with differing widths the pages
 * would not line up with the index.
 */
const SIZE = { width: s(350), height: s(260) };

/** The pictures of goods, without end; a tap shows them on the whole screen. */
export function GoodsPictures({ pictures, children }: Props) {
  const { current, scrollProps } = useCarousel(pictures.length, SIZE.width, { turns: false });
  // Undefined means that the album is closed. Index 0 is a real picture, so the check below
  // compares with undefined instead of testing for a truthy value.
  const [opened, setOpened] = useState<number>();
  const picture = (address?: string) => <RemoteImage source={address} style={SIZE} />;
  // A copy of the last picture stands before the first, and one of the first after the last: three
  // pictures make the pages 3, 1, 2, 3, 1. The copies are hidden from screen readers, which would
  // otherwise meet those pictures twice.
  return (
    <View style={[styles.area, SIZE]}>
      {pictures.length > 0 && (
        <>
          <ScrollView
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            {...scrollProps}
          >
            <View aria-hidden>{picture(pictures.at(-1))}</View>
            {pictures.map((address, at) => (
              <Button key={at} label={`查看图片${at + 1}`} onPress={() => setOpened(at)}>
                {picture(address)}
              </Button>
            ))}
            <View aria-hidden>{picture(pictures[0])}</View>
          </ScrollView>
          <Text style={[looks.counter, styles.counter]}>{`${current + 1}/${pictures.length}`}</Text>
        </>
      )}
      {children}
      {opened !== undefined && (
        <GoodsAlbum pictures={pictures} first={opened} onClose={() => setOpened(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    alignSelf: 'center',
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.line,
  },
  counter: { top: s(10) },
});
