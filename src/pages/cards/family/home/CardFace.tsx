/*
 * Draws the face of a family card: a ground picture, a badge, the masked number and the holder's
 * name. The card's kind picks the picture and the colour of the badge. The holder block is built
 * once and then placed by whether onPress is given: in a button, with an arrow after the number,
 * or in a plain view that is read out as one element.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { FamilyCard } from '@/api/familyCard';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { maskCardNo } from '@/utils/masks';
import { s } from '@/utils/scaleSize';

import { kindOf } from '../familyCardKind';

interface Props {
  card: FamilyCard;
  /** The holder's name in the clear. */
  name: string;
  /**
   * Left out where the face leads nowhere, as on the detail page itself.
   */
  onPress?: () => void;
}

export function CardFace({ card: { cardNo, homeType }, name, onPress }: Props) {
  const { lnk_card, hx_card, head } = imgs.nursingMode;
  // An unknown kind gets no picture: the plain background shows through, and the badge keeps its
  // green.
  const kind = kindOf(homeType);
  // Masked before it is used, so the button's spoken label does not give the full number away
  // either.
  const number = maskCardNo(cardNo ?? '');
  const holder = (
    <>
      <Mark source={head} width={s(52)} />
      <View style={styles.lines}>
        <Text style={styles.number}>{onPress ? `${number} >` : number}</Text>
        <Text style={styles.name}>{name}</Text>
      </View>
    </>
  );
  return (
    <View style={styles.face}>
      {kind && <Image source={kind === 'elderly' ? lnk_card : hx_card} style={styles.ground} />}
      <Text style={[styles.badge, kind === 'elderly' && styles.blue]}>
        {homeType?.homeTypeName}
      </Text>
      {onPress ? (
        <Button label={`${name}，${number}`} onPress={onPress} style={styles.holder}>
          {holder}
        </Button>
      ) : (
        <View accessible style={styles.holder}>
          {holder}
        </View>
      )}
    </View>
  );
}

/**
 * The ground is taken out of the layout and fills the face. It must stay the first child, since
 * later siblings are drawn over it, and the hidden overflow cuts it to the round corners.
 */
const styles = StyleSheet.create({
  face: { borderRadius: s(12), overflow: 'hidden', backgroundColor: colors.line },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  badge: {
    alignSelf: 'flex-end',
    paddingHorizontal: s(12),
    paddingVertical: s(4),
    borderBottomLeftRadius: s(12),
    overflow: 'hidden',
    fontSize: s(14),
    fontWeight: 'bold',
    // Neither white nor the text's grey can be read on both grounds.
    color: '#000000',
    backgroundColor: '#94C93B',
  },
  blue: { backgroundColor: '#0084DA' },
  holder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    paddingHorizontal: s(16),
    paddingTop: s(8),
    paddingBottom: s(32),
  },
  lines: { flex: 1, gap: s(4) },
  number: { fontSize: s(17), fontWeight: 'bold' },
  name: { fontSize: s(16) },
});
