/*
 * Shows the lines of one station with their ends and next arrival, and opens a line at that
 * station when its card is tapped. The route params name the station, `useStationBoard` turns them
 * into a view of station, lines and state, and the list draws from that view alone. Discounts come
 * from a separate hook and are matched to the lines by number.
 */
import { FlatList, Image, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { discount } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { lineName } from '@/transit/lines/lineName';
import type { LiveLine } from '@/transit/live/mergeLive';
import { s } from '@/utils/scaleSize';

import type { SearchRoutes } from '../routes';
import { shortArrival } from '../stations/arrivals';
import { openLineAt } from '../stations/openLineAt';
import { useStationBoard } from '../stations/useStationBoard';

type Props = ScreenProps<Partial<SearchRoutes['SearchAddressPage']> | undefined>;

/** The list says enough when it is empty. */
const silent = () => {};

/** The lines of a station. */
export function SearchAddressPage({ route }: Props) {
  // The params may be missing as a whole or in part, so both names can be undefined here.
  const { name, statusId } = route.params ?? {};
  const { view, show } = useStationBoard({ name, stationZhpid: statusId }, silent);
  const { station, lines, state } = view;
  // A hook can't be called from `renderItem`, which is a plain function, so the page calls it once
  // and uses the lookup it returns for each row.
  const hasDiscount = useDiscounts();
  // Keyed by the board's state, so a list without lines tells loading, failure and a plain lack of
  // lines apart. While there are lines, FlatList shows none of these.
  const empty = {
    loading: <LoadingView />,
    failed: <LoadFailure onReload={() => show(station)} />,
    idle: <EmptyView title="暂无数据" />,
  };

  return (
    <View style={styles.page}>
      <MyHeader title={station.name} />
      <FlatList
        data={lines}
        // A round trip calls twice at its first stop.
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <LineWithEnds
            line={item}
            hasDiscount={hasDiscount(item.lineNum)}
            onPress={() => openLineAt(station, item.lineUuid)}
          />
        )}
        ListEmptyComponent={empty[state]}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

interface LineProps {
  line: LiveLine;
  hasDiscount: boolean;
  onPress: () => void;
}

/** A line from its first stop to its last, and how far its next vehicle is. */
function LineWithEnds({ line, hasDiscount, onPress }: LineProps) {
  const name = lineName(line.lineNum);
  // The prefixes stay when a stop's name is missing, so both ends keep their place in the card and
  // in the label.
  const [start, end] = [`起点 ${line.stName ?? ''}`, `终点 ${line.etName ?? ''}`];
  const { text, kind } = shortArrival(line);
  // Follows the order of the card from top to bottom. Without a discount the second entry is false
  // and falls out in the filter.
  const spoken = [name, hasDiscount && discount.smallText, start, end, text];
  return (
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={lineStyles.card}>
      <View style={lineStyles.title}>
        <Text style={lineStyles.name}>{name}</Text>
        <LineTag state={hasDiscount && discount} />
      </View>
      <View style={lineStyles.way}>
        <Image source={imgs.home.path_bg} style={lineStyles.path} resizeMode="contain" />
        <View style={lineStyles.ends}>
          <Text>{start}</Text>
          <Text>{end}</Text>
        </View>
        <Text style={[lineStyles.arrival, lineStyles[kind]]}>{text}</Text>
      </View>
    </Button>
  );
}

const ORANGE = '#FE5912';

/**
 * `flexGrow` lets the content fill the list's height when there are no lines, so the view for an
 * empty list has the whole space to lay itself out in.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, gap: s(10), padding: s(12) },
});

/**
 * The last four names are the kinds that `shortArrival` gives, looked up as `lineStyles[kind]`; a
 * renamed or new kind needs its entry here too.
 */
const lineStyles = StyleSheet.create({
  card: { gap: s(8), padding: s(14), borderRadius: s(10), backgroundColor: colors.surface },
  title: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  name: { fontSize: s(18), fontWeight: '600' },
  way: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
  path: { width: s(10), height: s(44) },
  ends: { flex: 1, gap: s(12) },
  arrival: { fontSize: s(16), fontWeight: '600' },
  coming: { color: '#000000' },
  near: { color: ORANGE },
  waiting: { color: ORANGE },
  late: { color: colors.primary },
});
