import { Text } from '@/components/Text';

import { CodeCard } from '../shared/CodeCard';

interface Props {
  /** The account that the page was opened for: it becomes the default. */
  cardNo?: string;
  /** There is an account to use tickets with. */
  isOpen: boolean;
  /** The rider has chosen an account, which ends the opener's wish. */
  onChoose: () => void;
}

/** The codes of the rider's tickets. */
export const TimeTickets = (_: Props) => (
  <CodeCard title="澈港公交">
    <Text>尚未建成</Text>
  </CodeCard>
);
