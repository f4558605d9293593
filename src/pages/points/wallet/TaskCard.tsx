import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../parts/looks';
import { TextLink } from '../parts/TextLink';

interface Props {
  title: string;
  onRules: () => Promise<void>;
  /** Ends the line of the title. */
  corner?: ReactNode;
  children: ReactNode;
}

/** One card of the tab, with the way to its rules. */
export const TaskCard = ({ title, onRules, corner, children }: Props) => (
  <View style={looks.card}>
    <View style={styles.head}>
      <Text style={[looks.title, styles.title, !corner && looks.fill]} role="heading">
        {title}
      </Text>
      <TextLink
        text="点击查看规则 ＞"
        label={`${title}规则`}
        size={12}
        colour={colors.faintText}
        onPress={onRules}
      />
      {!!corner && <View style={styles.corner}>{corner}</View>}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  /** In the large font the corner goes below the title. */
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(8) },
  title: { flexShrink: 1 },
  corner: { flexGrow: 1 },
});
