/*
 * Shows the address that an order goes to as a card, and opens a sheet where the rider picks,
 * edits or adds one. The address book is handed in by the screen that owns it, so the card and the
 * radio rows read the same `chosen`, and a choice goes back through `book.choose`. The only state
 * kept here is whether the sheet is open. Editing and adding happen on other screens, reached
 * through the routes of the given mall.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { DeliveryAddress } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/loaded/Loaded';
import { Mark } from '@/components/Mark';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { openIn, type Mall } from '../Mall';
import { looks } from '../../parts/looks';
import { WideButton } from '../../parts/WideButton';

import { regionOf, spokenAddress } from './addresses';
import { AddressLines, ReceiverLine } from './AddressLines';
import type { AddressBook } from './useAddressBook';

/** The card with the chosen address, and the sheet with all of them that it opens. */
export function AddressChooser({ mall, book }: { mall: Mall; book: AddressBook }) {
  const [isOpen, setIsOpen] = useState(false);
  const { list, chosen } = book;
  // Makes a handler that closes the sheet before it does anything else, so that the sheet does not
  // stay open over the screen that `openIn` goes to. Called without `next`, it gives a handler
  // that only closes.
  const closeAnd = (next?: () => void) => () => {
    setIsOpen(false);
    next?.();
  };

  // Rows are matched to the chosen address by `userAddressId`, not by identity: the default
  // address comes from a call of its own and is a different object from its row in the list.
  return (
    <>
      <Button
        label={chosen ? `收货地址，${spokenAddress(chosen)}` : '请选择收货地址'}
        onPress={() => setIsOpen(true)}
        style={[looks.card, looks.row]}
      >
        <AddressLines address={chosen} />
        <Mark source={imgs.common.arrow_right2} width={s(14)} />
      </Button>
      <Sheet visible={isOpen} title="选择地址" onRequestClose={closeAnd()} closeMark>
        <ScrollView role="radiogroup" aria-label="收货地址" style={styles.list}>
          <Loaded of={{ now: list, reload: book.load }} none={null} small>
            {(addresses) =>
              addresses.map((address) => (
                <AddressRow
                  key={address.userAddressId}
                  address={address}
                  isChosen={sameCode(address.userAddressId, chosen?.userAddressId)}
                  onChoose={closeAnd(() => book.choose(address))}
                  onEdit={closeAnd(() => openIn(mall, 'editAddress', { address }))}
                />
              ))
            }
          </Loaded>
        </ScrollView>
        <View style={looks.bar}>
          <WideButton
            title="添加地址"
            onPress={closeAnd(() => openIn(mall, 'addAddress', undefined))}
            fills
          />
        </View>
      </Sheet>
    </>
  );
}

interface RowProps {
  address: DeliveryAddress;
  isChosen: boolean;
  onChoose: () => void;
  onEdit: () => void;
}

/**
 * The radio and the edit icon are siblings, not nested, so a tap on the icon edits the address
 * without choosing it.
 */
const AddressRow = ({ address, isChosen, onChoose, onEdit }: RowProps) => (
  <View style={styles.row}>
    <Button
      role="radio"
      label={spokenAddress(address)}
      checked={isChosen}
      onPress={onChoose}
      style={[looks.row, looks.fill]}
    >
      <Mark source={isChosen ? imgs.pointsMall.select : imgs.pointsMall.unSelect} width={s(20)} />
      <View style={looks.lines}>
        <ReceiverLine address={address} />
        <Text style={looks.text}>{address.receiverAddress}</Text>
        <Text style={looks.note}>{regionOf(address).join('')}</Text>
      </View>
    </Button>
    <Icon
      source={imgs.staffActivie.edit}
      label={`编辑${address.receiver}的地址`}
      onPress={onEdit}
      width={s(20)}
    />
  </View>
);

const styles = StyleSheet.create({
  list: { minHeight: s(160) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: s(12),
    paddingLeft: s(16),
    paddingRight: s(4),
  },
});
