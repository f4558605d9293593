/*
 * Checks the rows that cardFacts gives for both kinds of card, each flattened to one string so
 * that order, labels and masking are compared together.
 */
import type { FamilyCardDetail } from '@/api/familyCard';

import { cardFacts } from './cardFacts';

const holder = { name: '陈果', idCard: '110101201509011234' };

const rows = (skipType: number | string, detail: FamilyCardDetail | null) => {
  const homeType = { homeType: 1, homeTypeName: '家人', skipType };
  const card = { cardNo: '3000100020260', name: '', idCardAll: '', homeType };
  return cardFacts(card, holder, detail).map(({ label, value }) => `${label} ${value ?? ''}`);
};

it('shows each kind its own rows', () => {
  const detail = {
    homeCard: { status: 1, studentNo: 'S7' },
    loginName: '13900001952',
    checkDate: '2026-03-05 10:00:00',
    isTakeBus: true,
    status: 1,
  };
  const head = ['卡号 3000100020260', '姓名 陈果'];
  const id = '身份证 110101**********1234';
  // The kind comes as a string here and as a number below, and both forms must be understood.
  expect(rows('1', detail)).toEqual([
    ...[...head, id, '手机号 139****1952'],
    ...['账户类型 家人', '年检日期 2026.03.05', '状态 可用'],
  ]);
  expect(rows(2, detail)).toEqual([...head, '学号 S7', id, '账户类型 家人', '状态 可用']);
});

// Null is a detail that has not come. Status 7 is in no table and so reads 退款中. In the last row
// the homeCard status 2 must win over the usable status 1.
it.each([
  [1, null, ''],
  [1, { isTakeBus: false }, '已过期'],
  [2, null, ''],
  [2, { status: 2 }, '余额不足'],
  [2, { status: 7 }, '退款中'],
  [2, { status: 1, homeCard: { status: 2 } }, '解绑中'],
])('a card of kind %d with %j is "%s"', (kind, detail, state) => {
  expect(rows(kind, detail).at(-1)).toBe(`状态 ${state}`);
});
