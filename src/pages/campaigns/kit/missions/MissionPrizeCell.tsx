/*
 * Lays prizes out in rows of equal cells and joins neighbours with a thin line, so that each row
 * reads as a thread. The grid works out from a cell's place whether a line leaves it, and the cell
 * draws that line behind its badge or dot. Being lit changes the colours of a cell and removes its
 * dot.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { SquarePicture, type PictureSource } from '../looks/SquarePicture';
import { CampaignPill, type CampaignPillProps } from '../looks/CampaignPill';
import { useTheme } from '../looks/Themed';

export interface PrizeCell {
  id: number;
  picture?: PictureSource;
  isLit: boolean;
  /** Above and below the tile. */
  title?: string | null;
  caption?: string | null;
  /** A cell that is not lit has a dot in its place. */
  badge?: CampaignPillProps;
  /** For a thumb that misses the badge; a blind rider needs no second button. */
  onPressPicture?: CampaignPillProps['onPress'];
}

/** Prizes on a thread, row by row. */
export function MissionPrizeGrid({ cells, perRow }: { cells: PrizeCell[]; perRow: number }) {
  // The widths add up to 99.9% so that rounding cannot push a row's last cell onto the next line.
  // A line is left out at the end of a row and after the last cell: with 5 cells and 3 per row,
  // cells 0, 1 and 3 are linked, 2 and 4 are not.
  return (
    <View style={styles.grid}>
      {cells.map((cell, at) => (
        <View key={cell.id} style={{ width: `${99.9 / perRow}%` }}>
          <MissionPrizeCell {...cell} isLinked={(at + 1) % perRow !== 0 && at + 1 < cells.length} />
        </View>
      ))}
    </View>
  );
}

/** `isLinked`: a line runs from it to its right neighbour. */
export function MissionPrizeCell(props: PrizeCell & { isLinked: boolean }) {
  const { picture, isLit, title, caption, badge, isLinked } = props;
  const { accent, pale, glow } = useTheme();
  const tile = isLit && { backgroundColor: pale, borderColor: glow };
  // The line comes first in the thread, so the badge and the dot are painted over it.
  return (
    <View style={styles.cell}>
      {!!title && <Text style={[styles.text, isLit && { color: accent }]}>{title}</Text>}
      <Pressable
        onPress={() => void props.onPressPicture?.()}
        accessible={false}
        tabIndex={-1}
        style={[styles.tile, tile]}
      >
        <SquarePicture picture={picture} size={s(36)} />
      </Pressable>
      {!!caption && <Text style={styles.text}>{caption}</Text>}
      <View style={styles.thread}>
        {isLinked && <View style={[styles.line, { backgroundColor: glow }]} />}
        {badge && <CampaignPill size="small" {...badge} />}
        {!isLit && <View style={[styles.dot, { backgroundColor: glow }]} />}
      </View>
    </View>
  );
}

/**
 * The line starts at the middle of its cell and is one cell wide, so it ends at the middle of the
 * next; this needs equal widths. `marginTop: 'auto'` keeps the threads of a row at one height when
 * titles or captions differ.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: s(12) },
  cell: { flexGrow: 1, alignItems: 'center', gap: s(6) },
  text: { fontSize: s(12), textAlign: 'center', color: colors.secondaryText },
  tile: {
    padding: s(7),
    borderWidth: s(1),
    borderColor: colors.line,
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  thread: {
    alignSelf: 'stretch',
    minHeight: s(26),
    marginTop: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { position: 'absolute', left: '50%', width: '100%', height: s(1) },
  dot: { width: s(10), height: s(10), borderRadius: s(5) },
});
