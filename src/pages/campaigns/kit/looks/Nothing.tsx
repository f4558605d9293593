import { View } from 'react-native';

import { EmptyView } from '@/components/EmptyView';
import { s } from '@/utils/scaleSize';

/** The app's empty picture, for a place that has no height of its own. */
export const Nothing = ({ title }: { title?: string }) => (
  <View style={{ height: s(260) }}>
    <EmptyView title={title} />
  </View>
);
