/*
 * Pins down which text and action each status gives, with one table for the four cards and one for
 * the group prize. Missing, negative and textual codes are covered too.
 */
import {
  groupPrizeButton,
  lotteryButton,
  stationButton,
  ticketButton,
  timedButton,
  type MissionButton,
} from './missionButtons';

/**
 * A button without an action ends in '-', while no button at all stays undefined, so the tables
 * can tell the two apart.
 */
const said = (button?: MissionButton) => button && `${button.text} ${button.action ?? '-'}`;

// After the status, the columns follow the order of `cards` below: ticket, lottery, station,
// timed.
test.each([
  [undefined, '使用畅行票 ride', undefined, undefined, undefined],
  [null, '使用畅行票 ride', undefined, undefined, undefined],
  [-1, '使用畅行票 ride', undefined, undefined, undefined],
  ['0', '使用畅行票 tellNotBought', '去抽奖 -', '去领取 tellNotBought', '去领取 tellNotBought'],
  [1, '使用畅行票 ride', '去抽奖 draw', '去领取 take', '去领取 take'],
  [2, '使用畅行票 ride', '已抽奖 -', '去查看 openHall', '去领取 pickUp'],
  [3, '使用畅行票 ride', '已抽奖 -', '去查看 openHall', '已领取 -'],
  [4, '使用畅行票 ride', '活动结束 -', '去查看 openHall', '已领完 -'],
  [5, '使用畅行票 ride', undefined, '去查看 openHall', '已领完 -'],
])('the four cards at status %j', (status, ...buttons) => {
  const cards = [ticketButton, lotteryButton, stationButton, timedButton];
  expect(cards.map((buttonOf) => said(buttonOf(status)))).toEqual(buttons);
});

// Codes come both as text and as numbers, since either form must match.
test.each([
  ['5', 0, '去领取 openPrizePage'],
  [5, '2', undefined],
  [2, '0', '去查看 pickUp'],
  [2, 1, undefined],
  [2, 4, '已领完 -'],
  [0, 0, undefined],
])('a group prize of type %j at status %j', (prizeType, takeStatus, button) => {
  expect(said(groupPrizeButton({ prizeType, takeStatus }))).toBe(button);
});
