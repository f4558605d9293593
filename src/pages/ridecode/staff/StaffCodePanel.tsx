import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CardActions, refreshAction } from '../shared/CardActions';
import { CodeSquare } from '../shared/CodeSquare';

interface Props {
  hex?: string;
  /** Says why there is no code, while there is none. */
  empty: string;
  onRefresh: () => void;
}

/** The code to hold to the reader, with the way to a new one. */
export const StaffCodePanel = ({ hex, empty, onRefresh }: Props) => (
  <View style={styles.panel}>
    <CodeSquare hex={hex} empty={empty} size={SIZE} />
    <View style={styles.actions}>
      <CardActions actions={[refreshAction(onRefresh)]} />
    </View>
  </View>
);

/** With its white, the code takes nearly the whole width. */
const SIZE = s(280);

const styles = StyleSheet.create({
  panel: {
    width: s(343),
    alignItems: 'center',
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  /** The white under the code is room enough. */
  actions: { alignSelf: 'stretch', marginTop: s(-12) },
});
