/*
 * Draws one station's card: a header, the rows of its lines while it is open, and a bar that folds
 * or unfolds it. It holds no state; whether it is open comes in through the props, and each press
 * goes back out through the actions with this card's station.
 */
import { StyleSheet } from 'react-native';

import type { NearbyStation } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { Mark } from '@/components/Mark';
import { ShadowCard } from '@/components/ShadowCard';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { BadgeLists } from '@/transit/badges/getBadgeLists';
import { lineBadge } from '@/transit/badges/lineBadge';
import { s } from '@/utils/scaleSize';

import { VoiceLineRow } from './VoiceLineRow';
import { VoiceStationHeader } from './VoiceStationHeader';
import type { VoiceLine } from './VoiceLine';

type CardAction = 'toggle' | 'fold' | 'unfold' | 'switchBroadcast' | 'reverse';

interface Props {
  station: NearbyStation;
  isNearest: boolean;
  isOpen: boolean;
  /**
   * When missing it counts as empty, so an open card simply has no rows.
   */
  lines?: VoiceLine[];
  /** They could not be loaded. */
  lacksLines: boolean;
  badges: BadgeLists;
  /** Missing where the station is not the one announced. */
  broadcastType?: number;
  /**
   * VoiceHome has methods of these five names that fit this signature.
   */
  actions: Record<CardAction, (station: NearbyStation) => Promise<void>>;
}

/** A station in one direction; open, it shows the lines that call there. */
export function VoiceStationCard({ lines = [], lacksLines, badges, actions, ...header }: Props) {
  // What is not taken out by name above goes on to the header unseen, so a prop added to Props
  // lands there too.
  const { station, isOpen } = header;
  // The promise is dropped, so nothing here waits for an action or handles its failure.
  const on = (action: CardAction) => () => void actions[action](station);
  const folding = isOpen ? '收起' : '展开';
  // Rows are keyed by lineUuid because withArrivals sorts them anew by distance, and linesOf lets
  // each id through once. Reloading after a failure uses 'unfold', which keeps the card open;
  // 'toggle' would close it.
  return (
    <ShadowCard cornerRadius={s(10)} style={styles.card}>
      <VoiceStationHeader
        {...header}
        onToggle={on('toggle')}
        onSwitch={on('switchBroadcast')}
        onReverse={on('reverse')}
      />
      {isOpen &&
        lines.map(({ lineUuid, lineNum, stName, etName, arrival }) => (
          <VoiceLineRow
            key={lineUuid}
            {...{ lineUuid, lineNum, stName, etName }}
            badge={lineBadge(badges, lineUuid, lineNum)}
            arrival={arrival?.text}
            kind={arrival?.kind}
          />
        ))}
      {isOpen && lacksLines && <LoadFailure small onReload={on('unfold')} />}
      <Button
        label={`${station.stationName}，${folding}`}
        onPress={on(isOpen ? 'fold' : 'unfold')}
        style={styles.fold}
      >
        <Text style={styles.folding}>{folding}</Text>
        <Mark source={isOpen ? imgs.home.up : imgs.home.down} width={s(14)} />
      </Button>
    </ShadowCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: s(12) },
  fold: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(4),
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  folding: { fontSize: s(15), color: colors.secondaryText },
});
