/*
 * Draws one honour card of the hall: a stage with its pictures and caption, and a foot with its
 * name and a button. Whether the rider has the card decides the pictures, the line with the time
 * and the tone of the button. Label and destination come from `cardButton`; the row turns a
 * missing destination into a grey button without an action.
 */
import { StyleSheet, View } from 'react-native';

import type { HonourCard } from '@/api/missionRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill } from '../kit/looks/CampaignPill';

import { cardButton, isOwned, receivedLine } from './honourCards';

export function HonourCardRow({ card, now }: { card: HonourCard; now: number }) {
  const owned = isOwned(card);
  const name = card.name ?? '';
  // A card not yet owned has its own pair of pictures. Without a ground picture the stage keeps
  // its plain background colour.
  const [ground, picture] = owned
    ? [card.groundImg, card.converImg]
    : [card.dfGroundImg, card.dfConvertImg];
  // `knows` keeps the button from leading to a page that the app does not have. An owned card
  // always has a target, so its button is filled; an open campaign gives an outline.
  const { label, target } = cardButton(card, now, routerHelper.knows);
  return (
    <View style={styles.card}>
      <View style={styles.stage} accessible>
        {!!ground && <RemoteImage source={{ uri: ground }} style={styles.ground} />}
        <SquarePicture picture={picture} size={s(100)} />
        <Text style={styles.caption}>{`${name} ${card.acquire ?? ''}`}</Text>
        {owned && <Text style={styles.time}>{receivedLine(card)}</Text>}
      </View>
      <View style={styles.foot}>
        <Text style={styles.name}>{name}</Text>
        <CampaignPill
          label={label}
          name={`${label}，${name}`}
          tone={target ? (owned ? 'filled' : 'outline') : 'grey'}
          onPress={target && (() => routerHelper.navigate(target))}
        />
      </View>
    </View>
  );
}

/**
 * `ground` fills the stage and comes first in it, so the picture and the texts are drawn on top.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: s(12),
    marginTop: s(12),
    borderRadius: s(14),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  stage: {
    minHeight: s(190),
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(4),
    padding: s(12),
    backgroundColor: colors.text,
  },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  caption: {
    marginTop: s(8),
    fontSize: s(14),
    fontWeight: '500',
    textAlign: 'center',
    color: colors.surface,
  },
  time: { fontSize: s(12), color: colors.surface },
  foot: { flexDirection: 'row', alignItems: 'center', gap: s(12), padding: s(12) },
  name: { flex: 1, fontSize: s(16), fontWeight: 'bold' },
});
