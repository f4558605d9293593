import { View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { CampaignPill, type CampaignPillProps } from '../../kit/looks/CampaignPill';

/** For a page's `rightView`: it can be read over the scene and over the panels. */
export const HeaderButton = (props: Pick<CampaignPillProps, 'label' | 'name' | 'onPress'>) => (
  <View style={{ marginRight: s(12) }}>
    <CampaignPill {...props} tone="outline" size="small" />
  </View>
);
