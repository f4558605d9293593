/*
 * Heads the map page with the line's name and, below it, either the reason why the vehicle cannot
 * be located or the vehicle's tags. A failure wins over the tags, because the state keeps its
 * busInfo when the places of the vehicles are taken away. With neither a failure nor a vehicle the
 * title stands alone.
 */
import { StyleSheet, View } from 'react-native';

import type { BusInfo } from '@/api/lineRecords';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { CrowdingLevel } from '@/transit/crowding/crowding';
import { CrowdingIcon } from '@/transit/crowding/CrowdingIcon';
import { lineName } from '@/transit/lines/lineName';
import { s } from '@/utils/scaleSize';

import { OutlinedTag } from '../OutlinedTag';
import { hasCooling } from '../vehicleTexts';

interface Props {
  lineNum?: string | null;
  /** Missing while the line has no vehicle. */
  busInfo?: BusInfo;
  /** Why nobody can tell where it is. */
  failure: string;
  /**
   * Null while there is no vehicle; the icon is then left out along with the other tags.
   */
  level: CrowdingLevel | null;
}

/** Tells which vehicle the map follows. */
export const FollowedVehicle = ({ lineNum, busInfo, failure, level }: Props) => (
  <MyHeader
    style={styles.panel}
    title={
      <View style={styles.texts}>
        <Text style={styles.title} role="heading">{`正在乘坐${lineName(lineNum)}`}</Text>
        {!!failure && <Text style={styles.failure}>{failure}</Text>}
        {busInfo && !failure && (
          <View style={styles.tags} accessible>
            <OutlinedTag text={`编号${busInfo.busGps}`} colour={colors.secondaryText} />
            {hasCooling(busInfo) && <OutlinedTag text="空调" colour={colors.primary} />}
            <CrowdingIcon level={level} imageStyle={styles.crowding} />
          </View>
        )}
      </View>
    }
  />
);

/**
 * The least height of texts keeps the panel from shrinking below it when only the title is shown.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: colors.surface, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)' },
  texts: {
    flex: 1,
    minHeight: s(64),
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(5),
    paddingVertical: s(6),
  },
  title: { fontSize: s(17), fontWeight: 'bold' },
  failure: { fontSize: s(13), color: colors.secondaryText },
  tags: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  crowding: { marginLeft: 0 },
});
