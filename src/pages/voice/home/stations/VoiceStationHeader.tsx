/*
 * Draws the head of a station's card as a row: a wide button with the name and distance that
 * unfolds the card, then two icon buttons, one for the broadcast and one for the direction. It
 * holds no state: what is nearest, open or announced comes in as props, and each press goes
 * straight to a callback. The labels read by ear are put together in `spoken`, from the same
 * station as the visible text.
 */
import { StyleSheet, View } from 'react-native';

import type { NearbyStation } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatDistance } from '@/utils/formatDistance';
import { s } from '@/utils/scaleSize';

import { IconButton } from '../IconButton';

import { headerSentence, NEAREST, switchTexts } from './spoken';

interface Props {
  station: NearbyStation;
  isNearest: boolean;
  isOpen: boolean;
  /** Missing where the station is not the one announced. */
  broadcastType?: number;
  /**
   * The component gathers these three with a rest parameter as `on`, so a new prop that is not
   * taken out by name there ends up in `on` as well.
   */
  onToggle: () => void;
  onSwitch: () => void;
  onReverse: () => void;
}

/** Three buttons side by side: on a phone, one within another can't be reached by ear. */
export function VoiceStationHeader({ station, isNearest, isOpen, broadcastType, ...on }: Props) {
  // A missing `stationDist` counts as 0 in the visible text and in `headerSentence` alike; change
  // both together, or eye and ear get different distances.
  const { stationName, stationDist } = station;
  return (
    <View style={styles.bar}>
      <Button
        label={headerSentence(station, isNearest)}
        expanded={isOpen}
        onPress={on.onToggle}
        style={styles.station}
      >
        <Mark source={imgs.home.station} width={s(22)} />
        <View style={styles.texts}>
          <Text style={styles.name}>{stationName}</Text>
          <View style={styles.facts}>
            {isNearest && <Tag text={NEAREST} colour="#1d7f3a" />}
            <Text style={styles.distance}>{formatDistance(stationDist ?? 0)}</Text>
          </View>
        </View>
      </Button>
      <IconButton
        {...switchTexts(stationName, broadcastType)}
        icon={imgs.common.xlb_icon}
        isOff={broadcastType === undefined}
        onPress={on.onSwitch}
      />
      <IconButton
        caption="换向"
        label={`${stationName}，换向`}
        icon={imgs.routedetail.huanwei}
        onPress={on.onReverse}
      />
    </View>
  );
}

/**
 * Of the three buttons only `station` stretches, taking the width that the icon buttons leave.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  station: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    paddingVertical: s(10),
  },
  texts: { flex: 1, gap: s(2) },
  name: { fontSize: s(18), fontWeight: 'bold' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(6) },
  distance: { fontSize: s(14), color: colors.secondaryText },
});
