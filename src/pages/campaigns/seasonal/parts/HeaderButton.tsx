import { View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Pill, type PillProps } from '../../kit/looks/Pill';

/** For a page's `rightView`: it can be read over the scene and over the panels. */
export const HeaderButton = (props: Pick<PillProps, 'label' | 'name' | 'onPress'>) => (
  <View style={{ marginRight: s(12) }}>
    <Pill {...props} tone="outline" size="small" />
  </View>
);
