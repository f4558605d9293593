/*
 * Checks how records of a relative's card are worded and how the server's answer becomes a list.
 * The first two tests work on plain records; the last goes through the test gateway.
 */
import { store } from '@/app/store';

import { connectGateway } from '../../../../../gateway/createGateway';

import { familyDetail, familyLines, loadRides } from './familyRides';

/**
 * A paid ride; each case changes only the fields it is about.
 */
const ride = { id: 1, recordType: 1, isPay: 1, ridingTime: '', raId: 2, paId: 1 };

it.each([
  [{ refundMoney: '0.50' }, { kind: '乘车', amount: '0.50', note: undefined }],
  [{ isPay: 0 }, { kind: '乘车', isOwed: true, note: '支付失败' }],
  [
    { recordType: 2, refundRidePaid: 1 },
    { kind: '乘车退款', amount: '1.00' },
  ],
])('a record with %j reads %j', (change, lines) => {
  expect(familyLines({ ...ride, ...change })).toMatchObject(lines);
});

// `recordType` 3 falls to the refund wording because `familyLines` knows only ride or not ride,
// yet no amount may appear in the list or the detail.
it('shows no money of a record that is neither ride nor refund', () => {
  const other = { ...ride, recordType: 3 };
  const { kind, amount } = familyLines(other);
  expect([kind, amount]).toEqual(['乘车退款', undefined]);
  const detail = familyDetail(other);
  expect([detail.title, detail.amount, detail.facts.length]).toEqual(['消费详情', undefined, 4]);
});

// A total of 0 outweighs a filled list, and a list that is no array counts as empty. A refused
// call gives undefined instead, so that a failure can be told from a card without rides.
it.each([
  [{ data: { total: 1, list: [ride] } }, [ride]],
  [{ data: { total: 0, list: [ride] } }, []],
  [{ data: { total: 1, list: {} } }, []],
  [{ code: '6006' }, undefined],
])('the answer %j gives the rides %j', async (answer, rides) => {
  connectGateway().next('/ewm-card/home/v1/getTrades', answer);
  await store.save('token', 't-1001-1');
  const homeType = { homeType: 1, homeTypeName: '', skipType: 1 };
  expect(await loadRides({ cardNo: '1', name: '', idCardAll: '', homeType })).toEqual(rides);
});
