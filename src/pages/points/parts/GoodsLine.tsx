/*
 * Lays out a thumbnail, a name above its amount, and a count in one row, which a screen reader
 * takes as one element.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text';

import { looks } from './looks';
import { Thumbnail } from './Thumbnail';

interface Props {
  picture?: string | null;
  name?: string | null;
  /**
   * Text that is already formatted and drawn as it is; `count` gets its sign here, so 2 reads
   * `×2`.
   */
  amount: string;
  count: number;
}

/** One line of an order. */
export const GoodsLine = ({ picture, name, amount, count }: Props) => (
  <View style={looks.row} accessible>
    <Thumbnail address={picture} />
    <View style={looks.lines}>
      <Text style={looks.name} numberOfLines={2}>
        {name}
      </Text>
      <Text style={[looks.text, looks.accent]}>{amount}</Text>
    </View>
    <Text style={looks.text}>×{count}</Text>
  </View>
);
