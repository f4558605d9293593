import { StyleSheet, View } from 'react-native';

import { Gradient } from '@/components/Gradient';
import { Text } from '@/components/Text';
import { looks, PALE_RED } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

/** Bold words over a band that reaches a little past their ends. */
export const HighlightLabel = ({ text }: { text: string | undefined }) =>
  !!text && (
    <View style={styles.label}>
      <View style={styles.band}>
        <Gradient from="#EE8086" to={PALE_RED} />
      </View>
      <Text style={[looks.title, styles.text]}>{text}</Text>
    </View>
  );

const styles = StyleSheet.create({
  label: { alignSelf: 'center' },
  band: { position: 'absolute', bottom: 0, width: '100%', height: s(8) },
  text: { paddingHorizontal: s(6), textAlign: 'center' },
});
