import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/loaded/Loaded';
import type { Loadable } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { useTheme } from './Themed';

interface Props {
  title?: string;
  /** What the content is drawn from, where the page doesn't wait for it: until then the panel tells of its load. */
  of?: Loadable<unknown>;
  children?: ReactNode;
}

/** For a page whose parts load by themselves: what is held of one, as `Panel` takes it. */
export const partsOf =
  (isLoading: boolean | undefined, reload: () => unknown) =>
  (value: unknown): Loadable<unknown> => ({
    now: value ? { state: 'there', value } : { state: isLoading ? 'loading' : 'failed' },
    reload,
  });

export type PartOf = ReturnType<typeof partsOf>;

/** A piece of a panel, with an answer of its own: until that has come it tells of the load. */
export const Part = ({ of, children }: { of: Loadable<unknown>; children?: ReactNode }) => (
  <Loaded of={of} none={null} small>
    {() => children}
  </Loaded>
);

/** A white card of a campaign's column. */
export function Panel({ title, of, children }: Props) {
  const { accent, glow } = useTheme();
  const spark = <View style={[styles.spark, { backgroundColor: glow }]} />;
  return (
    <View style={styles.panel}>
      {!!title && (
        <View style={styles.head}>
          {spark}
          <Text style={[styles.title, { color: accent }]} role="heading">
            {title}
          </Text>
          {spark}
        </View>
      )}
      {of ? <Part of={of}>{children}</Part> : children}
    </View>
  );
}

/** A tinted block within a panel. */
export function Inset({ children }: { children: ReactNode }) {
  const { pale } = useTheme();
  return <View style={[styles.inset, { backgroundColor: pale }]}>{children}</View>;
}

const styles = StyleSheet.create({
  panel: { gap: s(14), padding: s(14), borderRadius: s(16), backgroundColor: colors.surface },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(8),
    marginHorizontal: -s(6),
  },
  spark: { width: s(7), height: s(7), borderRadius: s(1), transform: [{ rotate: '45deg' }] },
  title: { flexShrink: 1, fontSize: s(17), fontWeight: 'bold', textAlign: 'center' },
  inset: { alignItems: 'center', gap: s(10), padding: s(12), borderRadius: s(12) },
});
