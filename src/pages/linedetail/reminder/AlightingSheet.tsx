/*
 * Wraps the station list in a sheet that closes itself once a station has been picked.
 */
import { StyleSheet } from 'react-native';

import type { StationInfo } from '@/api/lineRecords';
import { Sheet } from '@/components/Sheet';
import { s } from '@/utils/scaleSize';

import { StationList } from './StationList';

interface Props {
  visible: boolean;
  stations: StationInfo[];
  boarding?: StationInfo;
  alighting?: StationInfo;
  onPick: (station: StationInfo) => void;
  onClose: () => void;
}

/** A sheet with the line's stations: the rider chooses where the trip ends. */
export const AlightingSheet = ({ visible, onPick, onClose, ...stations }: Props) => (
  <Sheet visible={visible} title="选择下车站" onRequestClose={onClose} closeMark>
    <StationList
      {...stations}
      onPick={(station) => {
        // The choice is handed over before the sheet asks to close, so the parent knows it by
        // then.
        onPick(station);
        onClose();
      }}
      style={styles.list}
    />
  </Sheet>
);

/**
 * The fixed height gives the list a frame to scroll in.
 */
const styles = StyleSheet.create({ list: { height: s(400) } });
