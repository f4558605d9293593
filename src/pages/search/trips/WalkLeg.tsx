import { Image, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';

import { legStyles } from './legStyles';
import type { WalkRow } from './legRows';
import { Track } from './Track';

/** A way on foot. */
export const WalkLeg = ({ row }: { row: WalkRow }) => (
  <Track title={row.title} foot={row.foot} isStart={row.isStart}>
    <View style={legStyles.facts}>
      <Image source={imgs.routedetail.zoulu} style={legStyles.icon} />
      <Text style={legStyles.fact}>
        步行{row.distance} <Text style={legStyles.time}>{row.walkTime}</Text>
      </Text>
    </View>
  </Track>
);
