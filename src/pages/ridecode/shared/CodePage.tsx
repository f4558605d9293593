import { useCallback, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useScreenFocus } from '@/app/useScreenFocus';
import type { City } from '@/codes/cities';
import { MyHeader } from '@/components/MyHeader';
import { lowerToasts } from '@/components/overlay/toast';
import { RemoteImage } from '@/components/RemoteImage';
import { s } from '@/utils/scaleSize';

import { AroundCards } from './AroundCards';
import { CityButton } from './CityButton';
import { CodeTabs, type CodeTabsProps } from './CodeTabs';

interface Props<Name extends string> extends CodeTabsProps<Name> {
  city: City;
  /** Ground of the page, where that is not the city's colour. */
  colour?: string;
  /** Address of a picture that covers the ground. */
  picture?: string;
  /** Stays at the bottom while the page scrolls. */
  footer?: ReactNode;
  /** The cards, from top to bottom. */
  children: ReactNode;
}

/** The screen around a city's ride codes. */
export function CodePage<Name extends string>(props: Props<Name>) {
  const { city, colour = city.colour, picture, selected } = props;
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const scrollUp = useCallback(() => scroll.current?.scrollTo({ y: 0, animated: false }), []);
  // When `selected` changes, not at the start: a page that has just opened is at its top.
  useEffect(() => scrollUp, [scrollUp, selected]);
  const inView = useScreenFocus();
  useEffect(() => (inView ? lowerToasts(bottom + GAP) : undefined), [inView, bottom]);
  const [height, setHeight] = useState(0);
  // A covered page is told that it has no height.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setHeight((known) => layout.height || known);
  const around = useMemo(() => ({ room: height - FOOT, scrollUp }), [height, scrollUp]);
  return (
    <View style={[styles.page, { paddingBottom: bottom, backgroundColor: colour }]}>
      {!!picture && <RemoteImage source={picture} style={StyleSheet.absoluteFill} />}
      <MyHeader
        title={<CityButton city={city} />}
        leftIconType="white"
        statusBarStyle="light-content"
      />
      <CodeTabs tabs={props.tabs} selected={selected} onSelect={props.onSelect} />
      <View style={styles.page} onLayout={measure}>
        <ScrollView ref={scroll} contentContainerStyle={styles.content}>
          <AroundCards value={around}>{props.children}</AroundCards>
        </ScrollView>
        <View style={styles.footer} pointerEvents="box-none">
          {props.footer}
        </View>
      </View>
    </View>
  );
}

const GAP = s(8);
/** Where banner and toasts show. Kept free without them too, so that no code moves when they come. */
const FOOT = s(80) + 2 * GAP;

const styles = StyleSheet.create({
  page: { flex: 1 },
  /** Takes no room while it is empty. */
  footer: { alignItems: 'center', marginTop: -GAP, paddingBottom: GAP },
  content: { alignItems: 'center', gap: s(12), paddingTop: s(12), paddingBottom: s(16) },
});
