import { act, renderHook } from '@testing-library/react-native';

import { useVisit } from './useVisit';
import type { RideCodeParams } from './visit';

test('a wish is fulfilled once, and new params start anew on the open page', () => {
  const order = { activeTab: 2, orderData: { orderNo: 'C1' } };
  const { result, rerender } = renderHook<ReturnType<typeof useVisit>, RideCodeParams | undefined>(
    useVisit,
    { initialProps: order },
  );
  expect(result.current.visit).toEqual({ tab: 'customBus', order: order.orderData });

  act(() => result.current.change({ order: undefined }));
  act(() => result.current.change({ tab: 'bus' }));
  rerender(order);
  expect(result.current.visit).toEqual({ tab: 'bus' });

  rerender({ tabActiveIndex: 3, cardNo: 'T2' });
  expect(result.current.visit).toEqual({ tab: 'tickets', cardNo: 'T2' });
});
