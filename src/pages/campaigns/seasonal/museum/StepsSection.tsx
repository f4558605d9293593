/*
 * Draws the pieces as cards that alternate between left and right, joined by curved lines. A dug
 * piece shows its picture and opens its details, while the others offer a dig. Cards and lines are
 * placed absolutely from their index, so the sizes at the top of the module fix the whole layout
 * and have to be changed together.
 */
import { StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { picturesOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';
import { s } from '@/utils/scaleSize';

import { missionsOf } from '../../kit/groupView';
import { Panel } from '../../kit/looks/Panel';
import { SquarePicture, type PictureSource } from '../../kit/looks/SquarePicture';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';
import { themes } from '../themes';

import { isDug } from './hunt';

const EMPTY_FRAMES = 8;
const FRAME = s(92);
const CARD = s(128);
const STEP = s(93);

interface Props extends GroupWithStatus {
  /** Without it no dig is left today. */
  onDig?: (piece: Mission) => Promise<void>;
  onShow: (piece: Mission) => void;
}

/** The pieces along a path that winds from side to side. */
export function StepsSection({ group, status, onDig, onShow }: Props) {
  const pieces = missionsOf(group);
  // Without missions the path is still drawn, with eight empty frames; this is the only case where
  // cardOf gets no piece.
  const count = pieces.length || EMPTY_FRAMES;
  const cardOf = (piece: Mission | undefined, at: number) => {
    if (!piece) return <PuzzleFrame />;
    // This test comes before the dig button, so a dug piece cannot be dug again from here, whether
    // or not onDig is given.
    if (isDug(piece, status)) {
      return (
        <Button
          label={piece.missionName ?? '文物'}
          onPress={() => onShow(piece)}
          style={texts.stack}
        >
          <PuzzleFrame picture={picturesOf(piece)[0]} />
          <View style={styles.name}>
            <Accent style={texts.plain}>{piece.missionName}</Accent>
            <SquarePicture picture={imgs.museum.search} size={s(16)} />
          </View>
        </Button>
      );
    }
    return (
      <View style={texts.stack}>
        <PuzzleFrame picture={imgs.museumTwo.puzzle_icon} />
        <CampaignPill
          label="挖宝"
          name={`挖宝，第${at + 1}块拼图`}
          disabled={!onDig}
          onPress={() => onDig?.(piece)}
        />
      </View>
    );
  };
  // Absolute children give their parent no height, so it is worked out here: eight pieces need 7 ×
  // 93 + 92 + 50 = 793 units before scaling. The lines are rendered before the cards so that the
  // frames lie on top of them. There is one line fewer than there are cards, as the last card
  // leads nowhere.
  return (
    <Panel title="寻宝之路">
      <View style={{ height: (count - 1) * STEP + FRAME + s(50) }}>
        {Array.from({ length: count - 1 }, (_, at) => (
          <View
            key={at}
            style={[styles.path, at % 2 ? styles.toLeft : styles.toRight, topOf(at)]}
          />
        ))}
        {Array.from({ length: count }, (_, at) => (
          <View key={at} style={[styles.card, at % 2 ? styles.right : styles.left, topOf(at)]}>
            {cardOf(pieces[at], at)}
          </View>
        ))}
      </View>
    </Panel>
  );
}

/**
 * Cards and lines share this offset: index 2 starts at 186 units, and the line with the same index
 * leaves from that card.
 */
const topOf = (at: number) => ({ top: at * STEP });

/**
 * The frame has a fixed size, so a missing picture does not shift the path.
 */
export const PuzzleFrame = ({ picture }: { picture?: PictureSource }) => (
  <View style={styles.frame}>
    <SquarePicture picture={picture} size={s(72)} />
  </View>
);

const { pale, glow } = themes.museum;
const LINE = s(3);

/**
 * A line starts half a frame down, at 46 units, and is 93 - 46 = 47 high, so it ends at 93, where
 * the next card begins. Its sides are inset by half a card, which puts its ends at the middle of
 * the cards.
 */
const styles = StyleSheet.create({
  card: { position: 'absolute', width: CARD, alignItems: 'center' },
  left: { left: 0 },
  right: { right: 0 },
  /** From the side of one frame to the top of the next. */
  path: {
    position: 'absolute',
    left: CARD / 2,
    right: CARD / 2,
    height: STEP - FRAME / 2,
    marginTop: FRAME / 2,
    borderTopWidth: LINE,
    borderColor: glow,
  },
  toRight: { borderRightWidth: LINE, borderTopRightRadius: s(36) },
  toLeft: { borderLeftWidth: LINE, borderTopLeftRadius: s(36) },
  frame: {
    width: FRAME,
    height: FRAME,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: s(2),
    borderColor: glow,
    borderRadius: s(18),
    backgroundColor: pale,
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: s(4) },
});
