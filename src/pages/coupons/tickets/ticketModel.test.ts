/*
 * Checks the ticket rules on bare records: the pill and rides line for each state, the order
 * within each tab, and the face for each kind of card. The tables hold the expected texts
 * literally, so a change of wording in ticketModel or ticketFace has to be made here too.
 */
import type { TimesTicket } from '@/api/ticketRecords';

import { ticketFace } from './ticketFace';
import { pillOf, ridesLine, ticketsOfTab } from './ticketModel';

const ticket = (own: Partial<TimesTicket>) => own as TimesTicket;

// The limit applies to what is left: 9999 - 3 = 9996 reads as unlimited, while 2000 - 1 = 1999 is
// written out. A count of null makes the difference NaN, which becomes 0.
test.each([
  [1, 9999, 3, '去使用', '剩余无限次，已核销3次'],
  [0, 2000, 0, '待使用', '剩余无限次'],
  [1, 2000, 1, '去使用', '剩余1999次，已核销1次'],
  [1, 10, 10, '去使用', '剩余0次，已核销10次'],
  [null, 10, null, '待使用', '剩余0次'],
  [1, 1, 0, '去使用', ''],
  [2, 10, 10, '已使用', ''],
  [3, 10, 4, '已过期', '剩余6次未核销'],
  [3, 1, 0, '已过期', '未核销'],
  [7, 10, 4, undefined, ''],
])('state %s with %s rides, %s used', (isUse, allNum, consumeNum, pill, line) => {
  const one = ticket({ isUse, allNum, consumeNum });
  expect([pillOf(one)?.text, ridesLine(one)]).toEqual([pill, line]);
});

test('tabs keep their states, the earliest first and unreadable starts last', () => {
  const tickets = [
    ticket({ cardNo: 'a', isUse: 1, startValidTime: 'soon' }),
    ticket({ cardNo: 'b', isUse: 0 }),
    ticket({ cardNo: 'c', isUse: 1, startValidTime: '2026-02-01 00:00:00' }),
    ticket({ cardNo: 'd', isUse: 0, startValidTime: '2026-02-01 00:00:00' }),
    ticket({ cardNo: 'e', isUse: null, startValidTime: '2026-01-01 00:00:00' }),
    ticket({ cardNo: 'f', isUse: 2, startValidTime: '2025-01-01 00:00:00' }),
    ticket({ cardNo: 'g', isUse: 3, startValidTime: '2025-06-01 00:00:00' }),
  ];
  const listed = (tab: number) => ticketsOfTab(tickets, tab).map(({ cardNo }) => cardNo);
  // Ticket e has no state and is listed under the first tab only. c and d start together and keep
  // their given order; a and b have no readable start and go last.
  expect([0, 1, 2, 3].map((tab) => listed(tab).join(''))).toEqual(['fgecdab', 'cdab', 'f', 'g']);
});

test.each([
  [
    { cardType: '38', subCardType: '3', isUse: 2, lineNoList: ['1:A:x', '2:B'] },
    { picture: 'orangeBus_q', title: ['澈大月度劵'], subtitle: ['“A,B”可用'] },
  ],
  [
    { cardType: 38, subCardType: 98 },
    { picture: 'elderlyBus', hasCorner: false },
  ],
  [
    { cardType: 40, subCardType: 3, isUse: 3, allNum: 5, originalPrice: 2 },
    { picture: 'grayBus', title: ['2', ' 元'], subtitle: ['公交体验券', '\u00a0 ( 5次券)'] },
  ],
  [{ isUse: 7 }, { picture: undefined }],
])('the face of %j', (own, face) => {
  expect(ticketFace(ticket(own))).toMatchObject(face);
});
