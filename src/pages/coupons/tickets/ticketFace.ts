/*
 * Chooses what the upper half of a ticket shows. The card type and subtype settle the kind of
 * ticket, which brings its texts, its corner flag and two pictures; the ticket's state from
 * ticketModel then picks one picture. The result is built from the ticket alone, apart from the
 * university's name, which comes from the settings.
 */
import { sameCode } from '@/api/numeric';
import type { TimesTicket } from '@/api/ticketRecords';
import { settings } from '@/app/settings/settings';
import { imgs } from '@/assets/imgs';

import { lineNames, ridesSuffix, stateOf, TicketState } from './ticketModel';

type PictureName = keyof typeof imgs.integral;

interface Kind {
  normal: PictureName;
  used: PictureName;
  hasCorner: boolean;
  /** Each line in large type, and what follows it in small type. */
  title: [large: string, small?: string];
  subtitle: [large: string, small?: string];
}

const SPECIAL_CARD = 38;
const UNIVERSITY = 3;
const ELDERLY = 98;

function kindOf(ticket: TimesTicket): Kind {
  const is = (subType: number) =>
    sameCode(ticket.cardType, SPECIAL_CARD) && sameCode(ticket.subCardType, subType);
  if (is(UNIVERSITY)) {
    return {
      normal: 'orangeBus',
      used: 'orangeBus_q',
      hasCorner: true,
      title: [`${settings.universityName}月度劵`],
      subtitle: [`“${lineNames(ticket.lineNoList)}”可用`],
    };
  }
  if (is(ELDERLY)) {
    return {
      normal: 'elderlyBus',
      used: 'elderlyBus_q',
      hasCorner: false,
      title: ['敬老乘车码'],
      subtitle: ['本市全程票价2元及以下的线路可用'],
    };
  }
  // Everything else ends here, even subtype 3 under another card type. A price of 2 with 5 rides
  // gives "2" and " 元", then "公交体验券" with the suffix for 5 rides; a missing price leaves the large
  // text empty.
  return {
    normal: 'redBus',
    used: 'pinkBus',
    hasCorner: true,
    title: [String(ticket.originalPrice ?? ''), ' 元'],
    subtitle: ['公交体验券', ridesSuffix(ticket)],
  };
}

/** What the upper half of a ticket shows. A state that the app doesn't know has no picture. */
export function ticketFace(ticket: TimesTicket) {
  const { normal, used, ...face } = kindOf(ticket);
  const pictures: Record<number, PictureName> = {
    [TicketState.waiting]: normal,
    [TicketState.inUse]: normal,
    [TicketState.used]: used,
    [TicketState.expired]: 'grayBus',
  };
  return { ...face, picture: pictures[stateOf(ticket)] };
}
