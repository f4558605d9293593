import { Text } from '@/components/Text';

import { CodeCard } from '../shared/CodeCard';

/** The metro's ride code. */
export const DTCard = () => (
  <CodeCard title="澈港地铁">
    <Text>尚未建成</Text>
  </CodeCard>
);
