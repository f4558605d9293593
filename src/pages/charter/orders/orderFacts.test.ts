/*
 * Checks what is derived from an order and the stored offer: the return trip, the card's rows, the
 * waypoint names and the state's banner and actions. The lookups work on one small offer whose ids
 * are partly numbers and partly strings.
 */
import { cardFacts, returnTrip, waypointNames } from './orderFacts';
import { stateOf } from './orderStates';

const offer = {
  packages: [
    { id: 3, title: '全日' },
    { id: '5', title: '两日' },
  ],
  cars: [{ car_id: '7', car_name: '中巴', money: '2-500,5-700,5-800', discount: '500' }],
};
const order = {
  order_id: 1,
  carid: 7,
  baotype: 5,
  startname: '甲',
  startxys: '1,1',
  endname: '乙',
  endxys: '2,2',
};

test('the way back swaps the ends, and carries the price of its own package only', () => {
  // Package 5 stands twice in `money`, as 700 and then 800, and the later entry counts.
  expect(returnTrip(order, offer)).toMatchObject({
    startAddress: { name: '乙', location: '2,2' },
    endAddress: { name: '甲', location: '1,1' },
    dayValue: '请选择',
    car: { discount: '800' },
  });
  // Package 3 is known but has no entry in `money`; the car's own discount of 500 must not stand
  // in for it.
  expect(returnTrip({ ...order, baotype: '3' }, offer)?.car.discount).toBeUndefined();
  expect(returnTrip({ ...order, carid: 8 }, offer)).toBeUndefined();
});

test('a card leaves out a vehicle that is half known, and says what it cannot look up', () => {
  // The empty colour drops the plate row although the name is there, and package 9 is not in the
  // offer.
  const facts = cardFacts(
    { ...order, baotype: 9, carname: '澈A1', carcolor: '', carnum: 1 },
    offer,
  );
  expect(facts.map(({ label, value }) => label + value)).toEqual([
    '预定车型中巴',
    '行程套餐无对应数据',
    '车辆数量1辆',
    '备注',
  ]);
});

// Text cut short, a record that is no list, and null all end as an empty list.
test.each([
  ['[{"name":"甲"},{"name":"乙"}]', ['甲', '乙']],
  ['[{"name":', []],
  ['{"name":"甲"}', []],
  [null, []],
])('waypoints of %s', (middlenode, names) => {
  expect(waypointNames({ order_id: 1, middlenode })).toEqual(names);
});

test('a trip under way asks for its fees as soon as it has a list of them', () => {
  const underWay = { order_id: 1, orderstatus: '3' };
  expect(stateOf({ ...underWay, order_details: null }).banner?.[0]).toContain('接驾成功');
  expect(stateOf({ ...underWay, order_details: [] }).banner).toEqual([
    '行程中产生了路途费用，请确认并支付',
  ]);
});

// None of these is a key of the state table, so only an empty text is left.
test.each([8, null, ''])('the state %j allows nothing', (orderstatus) => {
  expect(stateOf({ order_id: 1, orderstatus })).toEqual({ text: '' });
});
