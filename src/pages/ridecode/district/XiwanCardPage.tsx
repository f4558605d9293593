import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';

import { CodeCard } from '../shared/CodeCard';

/** The ride code of the district's buses. */
export const XiwanCardPage = () => (
  <CodeCard logo={imgs.ridecode.xw_logo}>
    <Text>尚未建成</Text>
  </CodeCard>
);
