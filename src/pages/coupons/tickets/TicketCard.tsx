/*
 * Draws one ticket in two parts, a face and a strip below it. ticketFace() chooses the picture and
 * the words for the face, while the strip is drawn for every ticket and passes onUse on.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { PictureBox } from '../shared/PictureBox';

import { ticketFace } from './ticketFace';
import { RidesCorner, TicketFacts, type TicketProps } from './ticketParts';

/** A ticket: a picture by its kind, and a strip with its times and its state. */
export function TicketCard({ ticket, onUse }: TicketProps) {
  // Without a picture the whole face is left out, and the titles and the corner go with it,
  // whatever hasCorner says.
  const { picture, hasCorner, title, subtitle } = ticketFace(ticket);
  return (
    <View style={styles.card}>
      {picture && (
        <PictureBox source={imgs.integral[picture]} style={styles.face}>
          <Line parts={title} size={s(24)} />
          <Line parts={subtitle} size={s(12)} />
          {hasCorner && <RidesCorner ticket={ticket} />}
        </PictureBox>
      )}
      <PictureBox source={imgs.integral.ring} style={styles.strip}>
        <TicketFacts
          ticket={ticket}
          onUse={onUse}
          name={ticket.ticketTypeName || '签到公交次票'}
          timeForm="YYYY-MM-DD HH:mm:ss"
          ridesColour={colors.primary}
        />
      </PictureBox>
    </View>
  );
}

/**
 * The second part may be missing. It keeps its own size of 12, so it stands smaller than a title
 * of 24 but level with a subtitle, where only the weight differs.
 */
const Line = ({ parts: [large, small], size }: { parts: [string, string?]; size: number }) => (
  <Text style={[styles.line, { fontSize: size }]}>
    {large}
    {!!small && <Text style={styles.small}>{small}</Text>}
  </Text>
);

/**
 * Both parts have a least height and not a fixed one, so they grow when a text wraps.
 */
const styles = StyleSheet.create({
  card: { width: s(345), alignSelf: 'center', marginTop: s(12) },
  face: { minHeight: s(87), justifyContent: 'center', gap: s(2), padding: s(14) },
  line: { maxWidth: s(210), fontWeight: 'bold', color: colors.surface },
  small: { fontSize: s(12), fontWeight: 'normal' },
  strip: {
    minHeight: s(64),
    justifyContent: 'center',
    paddingHorizontal: s(14),
    paddingVertical: s(8),
  },
});
