/*
 * Tests the pure step from page params to the tab and the wishes that go with it.
 */
import { visitOf } from './visit';

const orderData = { orderNo: 'C1', returnTime: '2025-01-01 18:00' };

// A card number counts only when `tabActiveIndex` chose the tab, and an order only with a number
// that is not empty.
it.each([
  ['nothing asked for', {}, { tab: 'bus' }],
  ['a custom-bus order', { activeTab: 2, orderData }, { tab: 'customBus', order: orderData }],
  ['an order that is none', { activeTab: 2, orderData: { orderNo: '' } }, { tab: 'customBus' }],
  ['a ticket', { activeTab: 0, tabActiveIndex: 3, cardNo: 'T2' }, { tab: 'tickets', cardNo: 'T2' }],
  ['both tabs', { activeTab: 1, tabActiveIndex: 3, cardNo: 'T2' }, { tab: 'metro' }],
  ['a card without a tab', { cardNo: 'T2' }, { tab: 'bus' }],
  ['a tab that there is not', { activeTab: 9 }, { tab: 'bus' }],
])('%s', (_, params, visit) => expect(visitOf(params)).toEqual(visit));
