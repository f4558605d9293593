import { Image, StyleSheet, View } from 'react-native';

import type { LineDetail } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { lineState } from '@/components/getLineState';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

const [discount] = lineState;

interface Props {
  line: LineDetail;
  /** Changing to it costs less. */
  isDiscounted: boolean;
}

export const LineTitle = ({ line, isDiscounted }: Props) => (
  <View style={styles.box}>
    <View style={styles.row}>
      <Text style={styles.number} role="heading">
        {line.s2eNum}路
      </Text>
      {isDiscounted && <Tag text={discount.smallText} colour={discount.color} />}
    </View>
    <View style={styles.row}>
      <Text style={styles.end}>{line.startName}</Text>
      <Image source={imgs.routedetail.zhi} style={styles.arrow} alt="开往" />
      <Text style={styles.end}>{line.endName}</Text>
    </View>
    <Text style={styles.hours}>
      {`首 ${line.lineStart}  末 ${line.lineEnd} 票价: ${line.price}元`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: s(4), paddingHorizontal: s(4), paddingBottom: s(14) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(8) },
  number: { fontSize: s(32), fontWeight: 'bold', color: colors.primary },
  end: { fontSize: s(16), fontWeight: 'bold' },
  arrow: { width: s(24), height: s(8) },
  hours: { fontSize: s(13), color: colors.secondaryText },
});
