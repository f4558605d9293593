/*
 * Draws who receives the goods and where they go. `AddressLines` puts the icon and the whole
 * address around a `ReceiverLine`, which the rows of the address sheet use by itself because they
 * lay out the place differently. Both take an address whose fields may be absent or null.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../../parts/looks';

import { isDefault, wholeAddress, type AnyAddress } from './addresses';

/**
 * The tag appears only where `isDefault` finds the code 0. The line may wrap, so a long name moves
 * the number or the tag down instead of squeezing it.
 */
export const ReceiverLine = ({ address }: { address: AnyAddress }) => (
  <View style={styles.receiver}>
    <Text style={looks.name}>{address.receiver}</Text>
    <Text style={looks.text}>{address.receiveNumber}</Text>
    {isDefault(address) && <Tag text="默认" colour={colors.primary} />}
  </View>
);

/** Where goods go, for a card that lays it out in a row. Without an address it asks for one. */
export const AddressLines = ({ address }: { address: AnyAddress | undefined }) => (
  <>
    <Mark source={imgs.pointsMall.address} width={s(22)} />
    {address ? (
      <View style={looks.lines}>
        <ReceiverLine address={address} />
        <Text style={styles.place} numberOfLines={2}>
          {wholeAddress(address)}
        </Text>
      </View>
    ) : (
      <Text style={[looks.name, looks.fill]}>请选择收货地址</Text>
    )}
  </>
);

const styles = StyleSheet.create({
  receiver: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: s(8) },
  place: { fontSize: s(13), color: colors.secondaryText },
});
