/*
 * Lists the waypoints of the trip, each as a place field with a button to add or remove a row. The
 * list belongs to the parent: a tap builds a new array and hands it over whole. A row's id is both
 * its React key and the search type, which is how a place that was found gets back to its row.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { Captioned } from '../parts/Captioned';
import { look, PALE_PRIMARY } from '../parts/look';

import { PlaceBox } from './PlaceBox';
import { withNewRow, type Waypoint } from './waypoints';

interface Props {
  rows: Waypoint[];
  onChange: (rows: Waypoint[]) => void;
}

/** The first row adds further ones, and can't be removed itself. */
export function WaypointRows({ rows, onChange }: Props) {
  // With only the first row, whose id is -1, a tap at 5000 adds id 5000; a second tap in the same
  // millisecond adds 5001, so keys stay distinct.
  const add = () => onChange(withNewRow(rows, Date.now()));
  // Compares the objects themselves, which works because the row comes from this same `rows`
  // array.
  const remove = (row: Waypoint) => onChange(rows.filter((other) => other !== row));
  return (
    <View style={look.row}>
      <Captioned caption="中途点">
        {rows.map((row, index) => (
          <View key={row.id} style={look.row}>
            <PlaceBox
              label={`中途点${index + 1}`}
              searchType={row.id}
              name={row.name}
              isChosen={!!row.xys}
            />
            {index === 0 ? (
              <Sign sign=" + " label="添加中途点" onPress={add} />
            ) : (
              <Sign sign=" - " label={`删除中途点${index + 1}`} onPress={() => remove(row)} />
            )}
          </View>
        ))}
      </Captioned>
    </View>
  );
}

const Sign = ({ sign, ...button }: { sign: string; label: string; onPress: () => void }) => (
  <Button {...button} style={styles.button}>
    <Text style={styles.sign}>{sign}</Text>
  </Button>
);

const styles = StyleSheet.create({
  button: {
    width: s(44),
    height: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(6),
    backgroundColor: PALE_PRIMARY,
  },
  sign: { fontSize: s(20), color: colors.primary },
});
