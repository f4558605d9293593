import { Image, StyleSheet, View } from 'react-native';

import type { LineDetail } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  line?: Pick<LineDetail, 'startName' | 'endName'>;
  /** In a list, whose rows say aloud what they show. */
  isSmall?: boolean;
  /** What a blind rider hears in place of the names and the arrow. */
  spoken?: string;
}

/** From where to where a line goes. A heading keeps its place until the line is there. */
export function LineEnds({ line, isSmall = false, spoken }: Props) {
  const text = isSmall ? styles.small : styles.large;
  return (
    <View
      style={[styles.ends, !isSmall && styles.heading]}
      accessible={!!line && !isSmall}
      role={spoken ? 'group' : undefined}
      aria-label={spoken}
    >
      {line && (
        <>
          <Text style={text}>{line.startName}</Text>
          <Image
            source={imgs.routedetail.zhi}
            style={styles.arrow}
            aria-label={spoken ? undefined : '开往'}
          />
          <Text style={text}>{line.endName}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: s(8) },
  heading: { minHeight: s(24) },
  large: { fontSize: s(16), fontWeight: 'bold' },
  small: { fontSize: s(14), color: colors.secondaryText },
  arrow: { width: s(24), height: s(8) },
});
