import type { CharterAnswer, CharterOrder } from '@/api/charterRecords';

import { tellMessage } from '../server/answers';
import type { RidersOrder } from '../server/operations';
import { riderId } from '../server/riderId';
import { useChange } from '../server/useChange';

type Operation = (fields: RidersOrder) => Promise<CharterAnswer>;

/** Cancels or refunds. The server's word is told, and `reload` shows what has become of the order. */
export function useOrderChange(reload: () => Promise<unknown>) {
  const change = useChange();
  return (operation: Operation, { order_id }: CharterOrder): Promise<void> =>
    change(order_id, async () => operation({ user_id: await riderId(), order_id }), {
      goOn(answer) {
        tellMessage(answer);
        return reload();
      },
      whenUnknown: reload,
    });
}
