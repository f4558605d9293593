/*
 * Draws the parts of a ticket that depend on its validity and state: the corner picture and the
 * block with times, pill and remaining rides. The state, pill and rides line are all derived from
 * the ticket through ticketModel at each render, so nothing is kept here. The caller supplies the
 * time format, the colour of the rides and what happens on use.
 */
import { StyleSheet, View } from 'react-native';

import { sameCode } from '@/api/numeric';
import type { TimesTicket } from '@/api/ticketRecords';
import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Pill, PillButton } from '@/components/Pill';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { Pieces } from '../shared/Pieces';

import { pillOf, ridesLine, stateOf, TicketState } from './ticketModel';

export interface TicketProps {
  ticket: TimesTicket;
  /**
   * Reached only from the button of a ticket in use; in the other states the pill is plain and
   * cannot be pressed.
   */
  onUse: () => Promise<void>;
}

/** Lies in a card's upper right corner: one ride, or several. */
export const RidesCorner = ({ ticket }: Pick<TicketProps, 'ticket'>) => (
  <Mark
    source={sameCode(ticket.allNum, 1) ? imgs.integral.onlyOne : imgs.integral.lots}
    width={s(48)}
    height={s(20)}
    style={styles.corner}
  />
);

interface Props extends TicketProps {
  /** Stands above the two times. */
  name?: string;
  timeForm: string;
  ridesColour: string;
}

/** When a ticket is valid, its state, and what is left of it. */
export function TicketFacts({ ticket, onUse, name, timeForm, ridesColour }: Props) {
  const state = stateOf(ticket);
  // Undefined for a state outside the known four; then neither button nor pill is drawn, and the
  // rides line is empty as well.
  const pill = pillOf(ticket);
  // Cut below after each full-width comma, which stays with its clause: "剩余1999次，已核销1次" becomes
  // "剩余1999次，" and "已核销1次". An empty line draws nothing.
  const rides = ridesLine(ticket);
  // Expiry overrides the colour that the card asks for.
  const colour = state === TicketState.expired ? colors.faintText : ridesColour;
  return (
    <View style={styles.row}>
      <View style={styles.times}>
        {!!name && <Text style={styles.name}>{name}</Text>}
        <Text style={styles.time}>有效期开始 {formatTime(ticket.startValidTime, timeForm)}</Text>
        <Text style={styles.time}>有效期结束 {formatTime(ticket.endValidTime, timeForm)}</Text>
      </View>
      <View style={styles.state}>
        {pill && state === TicketState.inUse ? (
          <View style={styles.button}>
            <PillButton
              {...pill}
              label={`${pill.text}，${name ?? ticket.ticketTypeName ?? ''}`}
              onPress={onUse}
            />
          </View>
        ) : (
          pill && <Pill {...pill} />
        )}
        {!!rides && (
          <Pieces
            accessible
            of={rides.match(/[^，]+，?/g) ?? []}
            style={styles.clauses}
            textStyle={[styles.rides, { color: colour }]}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(4) },
  times: { flexShrink: 1, gap: s(2) },
  name: { fontSize: s(14), fontWeight: 'bold' },
  time: { fontSize: s(11), color: colors.faintText },
  state: { flexGrow: 1, flexBasis: s(92), alignItems: 'flex-end', gap: s(4) },
  /** The room for the thumb takes none of the card's. */
  button: { marginVertical: -s(8) },
  clauses: { maxWidth: '100%', justifyContent: 'flex-end' },
  rides: { fontSize: s(10), textAlign: 'right' },
});
