/*
 * Holds the two dialogs of the line's screen, the reminder and the choice of the alighting
 * station; `open` names the one to show. Both report a picked station through `onChoose`, and the
 * parent keeps which dialog is open.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { LineKey, StationInfo } from '@/api/lineRecords';
import { Sheet } from '@/components/Sheet';

import { AlightingSheet } from '../reminder/AlightingSheet';
import { StationReminderModal } from '../reminder/StationReminderModal';
import type { LineState } from '../session/LineState';

import type { LineDialog } from './lineActions';

interface Props {
  open: LineDialog | undefined;
  line: LineState;
  lineKey: LineKey;
  onChoose: (offStation: StationInfo) => void;
  onClose: () => void;
}

const noCounts = { upIndex: '', overIndex: '' };

/** Where to get off, and what to be reminded of on the way. */
export function TripDialogs({ open, line, lineKey, onChoose, onClose }: Props) {
  // Kept here and not in the modal, so that the last choice is passed in again with the next
  // render.
  const [counts, setCounts] = useState(noCounts);
  const { stationList, stationInfo, offStation, lineDirection } = line;
  // A return to the app may turn the line: what was picked belongs to the other direction then.
  const onTurn = useEffectEvent(onClose);
  // Depends on the direction alone. The parent makes a new `onClose` at each render; as a
  // dependency it would shut the dialog at once. The run at mount finds nothing open.
  useEffect(() => onTurn(), [lineDirection]);
  return (
    <>
      <Sheet visible={open === 'reminder'} title="选择下车站" onRequestClose={onClose} closeMark>
        <StationReminderModal
          line={lineKey}
          stationList={stationList}
          scd={stationInfo}
          offStation={offStation}
          {...counts}
          onClose={onClose}
          callback={(alighting, chosen) => {
            // The counts are kept even when no station was picked; the session hears of a station
            // just when there is one.
            setCounts(chosen);
            if (alighting) onChoose(alighting);
          }}
        />
      </Sheet>
      <AlightingSheet
        visible={open === 'stations'}
        stations={stationList}
        boarding={stationInfo}
        alighting={offStation}
        onPick={onChoose}
        onClose={onClose}
      />
    </>
  );
}
