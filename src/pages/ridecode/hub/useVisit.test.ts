/*
 * Tests how the params of the page become a visit, first through the hook over several renders and
 * then through `visitOf` alone.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useVisit, visitOf, type RideCodeParams } from './useVisit';

test('a wish is fulfilled once, and new params start anew on the open page', () => {
  const order = { activeTab: 2, orderData: { orderNo: 'C1' } };
  const { result, rerender } = renderHook<ReturnType<typeof useVisit>, RideCodeParams | undefined>(
    useVisit,
    { initialProps: order },
  );
  expect(result.current.visit).toEqual({ tab: 'customBus', order: order.orderData });

  act(() => result.current.change({ order: undefined }));
  act(() => result.current.change({ tab: 'bus' }));
  // The same object comes in again, so the hook sees no new params and the fulfilled order does
  // not return.
  rerender(order);
  expect(result.current.visit).toEqual({ tab: 'bus' });

  rerender({ tabActiveIndex: 3, cardNo: 'T2' });
  expect(result.current.visit).toEqual({ tab: 'tickets', cardNo: 'T2' });
});

const orderData = { orderNo: 'C1', returnTime: '2025-01-01 18:00' };

// An `activeTab` of 0 gives way to `tabActiveIndex`, so 0 and 3 lead to `tickets` with the card.
// With 1 and 3 the first wins: `metro`, and the card is dropped. Index 9 has no name and falls
// back to `bus`. `toEqual` passes over wishes that are undefined.
test.each([
  ['nothing asked for', {}, { tab: 'bus' }],
  ['a custom-bus order', { activeTab: 2, orderData }, { tab: 'customBus', order: orderData }],
  ['an order that is none', { activeTab: 2, orderData: { orderNo: '' } }, { tab: 'customBus' }],
  ['a ticket', { activeTab: 0, tabActiveIndex: 3, cardNo: 'T2' }, { tab: 'tickets', cardNo: 'T2' }],
  ['both tabs', { activeTab: 1, tabActiveIndex: 3, cardNo: 'T2' }, { tab: 'metro' }],
  ['a card without a tab', { cardNo: 'T2' }, { tab: 'bus' }],
  ['a tab that there is not', { activeTab: 9 }, { tab: 'bus' }],
])('%s', (_, params, visit) => expect(visitOf(params)).toEqual(visit));
