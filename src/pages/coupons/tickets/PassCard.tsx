/*
 * Draws one pass as a card in a coloured frame, with a line of information below it. It keeps no
 * state: the texts beside the name and in the footer are worked out by ticketModel, and onUse goes
 * unchanged to TicketFacts. The label is a list parted by commas, so "a,b" makes two tags; it is
 * tested first because splitting an empty text would still give one empty tag.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { infoPiece, ridesSuffix } from './ticketModel';
import { RidesCorner, TicketFacts, type TicketProps } from './ticketParts';

/** A pass that the rider has bought. */
export const PassCard = ({ ticket, onUse }: TicketProps) => (
  <View style={styles.frame}>
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.bar} />
        <Text style={styles.name}>
          {ticket.ticketTypeName}
          <Text style={styles.suffix}>{ridesSuffix(ticket)}</Text>
        </Text>
      </View>
      {!!ticket.label && (
        <View style={styles.tags}>
          {ticket.label.split(',').map((tag, at) => (
            <Text key={at} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
      )}
      <TicketFacts
        ticket={ticket}
        onUse={onUse}
        timeForm="YYYY年MM月DD日 HH:mm"
        ridesColour="#000000"
      />
      <RidesCorner ticket={ticket} />
    </View>
    <Text style={styles.footer}>{infoPiece(ticket, 1)}</Text>
  </View>
);

/**
 * The frame's padding of 1 lets its colour show as a thin border around the card, and the same
 * colour is the ground of the footer, whose text is therefore light. The padding at the right of
 * the head keeps a long name away from that edge. The suffix is nested in the name and would
 * inherit its bold weight, so it sets its own.
 */
const styles = StyleSheet.create({
  frame: {
    width: s(345),
    alignSelf: 'center',
    marginTop: s(12),
    padding: 1,
    borderRadius: s(11),
    backgroundColor: colors.primary,
  },
  card: { gap: s(10), padding: s(12), borderRadius: s(10), backgroundColor: colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', gap: s(6), paddingRight: s(40) },
  bar: { width: s(3), height: s(14), borderRadius: s(2), backgroundColor: colors.primary },
  name: { flex: 1, fontSize: s(16), fontWeight: 'bold' },
  suffix: { fontSize: s(12), fontWeight: 'normal' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: s(6) },
  tag: {
    paddingHorizontal: s(5),
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(3),
    fontSize: s(11),
    color: colors.primary,
  },
  footer: {
    paddingHorizontal: s(12),
    paddingVertical: s(6),
    fontSize: s(12),
    color: colors.surface,
  },
});
