import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { Inset } from '../looks/Panel';
import { SquarePicture, type PictureSource } from '../looks/SquarePicture';
import { CampaignPill, type CampaignPillProps } from '../looks/CampaignPill';

interface Props {
  picture?: PictureSource;
  name?: string | null;
  badge?: CampaignPillProps;
  /** Stands below them: how far the rider is from the prize. */
  children?: ReactNode;
}

/** One prize with what can be done about it. */
export const PrizeBlock = ({ picture, name, badge, children }: Props) => (
  <Inset>
    <View style={styles.row}>
      <SquarePicture picture={picture} size={s(44)} />
      <Text style={styles.name}>{name}</Text>
      {badge && <CampaignPill {...badge} />}
    </View>
    {children}
  </Inset>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: s(10) },
  name: { flex: 1, fontSize: s(15), fontWeight: 'bold' },
});
