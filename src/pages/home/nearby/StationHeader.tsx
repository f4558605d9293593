/*
 * Draws the bar at the top of a station's card as two buttons side by side. It holds no state:
 * both presses go to the caller, and `isOpen` comes back as a prop that picks the arrow and the
 * wording of its label.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  name: string;
  distance: string;
  isNearest: boolean;
  isOpen: boolean;
  onOpenStation: () => void;
  onToggle: () => void;
}

/**
 * Stands in the tag and in the button's label, so the two agree. For a nearest station "A" at
 * "120m" the label is "A，距我最近，120m"; the filter drops an empty name or a missing mark along with
 * its comma.
 */
const NEAREST = '距我最近';

/** The name opens the station's own page, the rest of the bar opens and closes the card. */
export const StationHeader = ({ name, distance, isNearest, isOpen, ...on }: Props) => (
  <View style={styles.bar}>
    <View role="heading" aria-level={2} style={styles.heading}>
      <Button
        label={[name, isNearest && NEAREST, distance].filter(Boolean).join('，')}
        onPress={on.onOpenStation}
        style={styles.name}
      >
        <Mark source={imgs.home.station} width={s(18)} />
        <Text style={styles.title} numberOfLines={1}>
          {name}
        </Text>
        {isNearest && <Tag text={NEAREST} colour="#1d7f3a" />}
        <Text style={styles.distance}>{distance}</Text>
      </Button>
    </View>
    <Button
      label={isOpen ? `隐藏${name}的线路` : `显示${name}的线路`}
      onPress={on.onToggle}
      style={styles.toggle}
    >
      <Mark source={isOpen ? imgs.home.up : imgs.home.down} width={s(14)} />
    </Button>
  </View>
);

/**
 * A long name shrinks to one cut line, while the toggle keeps its least width. After a short name
 * the toggle grows over the rest of the bar, so that the free space can be pressed too.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', minHeight: s(48) },
  heading: { flexShrink: 1 },
  name: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: s(6) },
  title: { flexShrink: 1, fontSize: s(16), fontWeight: '600' },
  distance: { fontSize: s(13), color: colors.secondaryText },
  toggle: { flexGrow: 1, minWidth: s(44), alignItems: 'flex-end', justifyContent: 'center' },
});
