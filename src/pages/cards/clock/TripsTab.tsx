/*
 * Lays out the trips tab: the last trip, the total, and recent trips with boarding time and fare.
 * The texts are fixed, so the three rows are alike.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { Block, blocks, RidesLink, times } from './blocks';

export const TripsTab = () => (
  <>
    <Block title="上一次行程:开始于昨天，22:47" />
    <Block title="所有行程:总计7次行程" />
    <Block title="最近行程">
      {times(3, (key) => (
        <View key={key} accessible style={blocks.row}>
          <View style={styles.lines}>
            <Text style={styles.text}>186上车</Text>
            <Text style={blocks.grey}>2024-07-09 08:09</Text>
          </View>
          <Text style={styles.text}>￥2.00</Text>
        </View>
      ))}
      <RidesLink />
    </Block>
  </>
);

/**
 * `lines` takes the width left over and so pushes the fare to the row's right edge.
 */
const styles = StyleSheet.create({ lines: { flex: 1 }, text: { fontSize: s(15) } });
