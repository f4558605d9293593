import { Text } from '@/components/Text';

import type { HandedOrder } from '../hub/visit';
import { CodeCard } from '../shared/CodeCard';

interface Props {
  /** Opens by itself, once. */
  order?: HandedOrder;
  onOrderUsed: () => void;
}

/** The codes of the custom buses that the rider has booked. */
export const CustoCardPage = (_: Props) => (
  <CodeCard title="澈港定制公交">
    <Text>尚未建成</Text>
  </CodeCard>
);
