/*
 * Pins the rules of the year-end tickets at their edges: the price against the balance, the card
 * for each status, and when a drawn prize still waits. Codes appear both as numbers and as
 * strings, since both must give the same result.
 */
import { drawnPrize, shortage, ticketOffer } from './yearEnd';

/**
 * The price is a string, so these cases also cover its conversion to a number.
 */
const ticket = { missionId: 1, missionGroupCode: 64, codeDicJs: { points: '30' } };

it('lets a balance through that just covers the price, and any for a ticket without one', () => {
  expect(shortage(ticket, 29)).toBe('积分不足，需要30积分，当前有29积分');
  expect(shortage(ticket, 30)).toBeUndefined();
  expect(shortage({ ...ticket, codeDicJs: null }, 0)).toBeUndefined();
});

it.each([
  [undefined, { isObtained: false, label: '去兑换', does: 'exchange' }],
  ['1', { isObtained: false, label: '去领取', does: 'take' }],
  [4, { isObtained: true, label: '已兑换' }],
  [-1, { isObtained: false, label: '已兑换' }],
])('a ticket at status %s', (runStatus, card) => {
  // An undefined status stands for a user with no record of the ticket, which must read as not yet
  // exchanged.
  const userMissionStList = runStatus === undefined ? [] : [{ ...ticket, runStatus }];
  expect(ticketOffer(ticket, { userMissionStList })).toEqual(card);
});

it.each([
  [1, 2, 0, undefined],
  [2, '2', '0', true],
  [3, 2, 2, false],
  [3, 0, 0, false],
])(
  'at status %s a prize of type %s and %s waits: %s',
  (runStatus, prizeType, takeStatus, waits) => {
    // Undefined means there is no prize to show; false means there is one with nothing left to
    // collect.
    expect(drawnPrize({ runStatus, prizeVoList: [{ prizeType, takeStatus }] })?.waits).toBe(waits);
  },
);
