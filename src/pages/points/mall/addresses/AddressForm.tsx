/*
 * Collects an address in local state and hands it to `onSave` once `addressProblem` finds nothing
 * wrong. The text fields write one key each through `bind`, and the region picker writes its three
 * at once; both go through `change`. The default flag has its own state because it is not one of
 * the receiver's texts, and joins them only on saving. The call to the server and leaving the
 * screen are left to `onSave`.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import type { DeliveryAddress, Receiver } from '@/api/mallRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { Mark } from '@/components/Mark';
import { showDialog } from '@/components/overlay/dialog';
import { RegionPicker, type Region } from '@/components/picker/RegionPicker';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { looks } from '../../parts/looks';

import { addressProblem, DefaultAdd, isDefault, receiverOf, regionOf, spaced } from './addresses';

/**
 * The form never sees to the id: a caller that edits an address has to add it again.
 */
export type NewAddress = Omit<DeliveryAddress, 'userAddressId'>;

interface Props {
  title: string;
  /** What the form begins with. */
  address?: DeliveryAddress;
  rightView?: ReactNode;
  /** Gets what has passed the tests, as it was typed. */
  onSave: (address: NewAddress) => Promise<void>;
}

/**
 * Drops what `showDialog` gives back, so that callers can end with `return tell(...)`.
 */
export const tell = (title: string, content?: string | null): void =>
  void showDialog({
    title,
    content,
    buttons: [{ text: '确定', primary: true }],
    dismissible: true,
  });

/** The screen on which an address is written or changed. */
export function AddressForm({ title, address, rightView, onSave }: Props) {
  // Read once, on the first render: a later change of `address` does not overwrite what has been
  // typed. Missing or null texts become empty strings, so each field has a string to show.
  const [form, setForm] = useState(() => receiverOf(address));
  const [asDefault, setAsDefault] = useState(isDefault(address));
  const [isPicking, setIsPicking] = useState(false);
  // Merges into the latest form rather than the rendered one, so two changes before the next
  // render both survive.
  const change = (more: Partial<Receiver>) => setForm((before) => ({ ...before, ...more }));
  // Ties a field to one key: typing "Li" into the field bound to `receiver` calls `change({
  // receiver: 'Li' })` and leaves the other five texts alone.
  const bind = (key: keyof Receiver) => ({
    value: form[key],
    onChangeText: (text: string) => change({ [key]: text }),
  });

  const pick = () => {
    // Takes the keyboard away first, so that it does not share the screen with the picker.
    Keyboard.dismiss();
    setIsPicking(true);
  };
  // The order of province, city and district must match that of `regionOf`, which gives the picker
  // its value.
  const takeRegion = ([receiverProvince, receiverCity, receiverDistrict]: Region) => {
    change({ receiverProvince, receiverCity, receiverDistrict });
    setIsPicking(false);
  };
  // Tells only the first problem and saves nothing while there is one. The flag is turned into the
  // server's codes here: a ticked box sends 0, an empty one 1.
  const save = async () => {
    const problem = addressProblem(form);
    if (problem) return tell('提示', problem);
    await onSave({ ...form, defaultAdd: asDefault ? DefaultAdd.yes : DefaultAdd.no });
  };

  return (
    <ListPage title={title} rightView={rightView} footer={<UIButton title="保存" onPress={save} />}>
      <ListGroup>
        <FieldRow label="收货人" placeholder="请输入收货人姓名" {...bind('receiver')} />
        <FieldRow
          label="手机号"
          placeholder="请输入手机号"
          numeric
          maxLength={11}
          {...bind('receiveNumber')}
        />
        <RegionRow region={spaced(...regionOf(form))} onPress={pick} />
        <FieldRow label="详细地址" placeholder="街道、楼牌号等" {...bind('receiverAddress')} />
      </ListGroup>
      <ListGroup>
        <ListRow
          label="设为默认收货地址"
          note="每次下单会默认推荐使用该地址"
          checked={asDefault}
          onPress={() => setAsDefault(!asDefault)}
        />
      </ListGroup>
      <RegionPicker
        visible={isPicking}
        value={regionOf(form)}
        onConfirm={takeRegion}
        onCancel={() => setIsPicking(false)}
      />
    </ListPage>
  );
}

/**
 * The visible label is hidden from screen readers because the field gets the same `label` through
 * its props and would otherwise be announced twice.
 */
const FieldRow = (props: ComponentProps<typeof TextField>) => (
  <View style={styles.row}>
    <Text style={styles.label} aria-hidden>
      {props.label}
    </Text>
    <TextField {...props} style={styles.value} />
  </View>
);

/**
 * With no part of the region set, `region` is an empty string, and the hint takes its place in the
 * placeholder colour. The spoken label uses the same text, so the hint is read out as well.
 */
function RegionRow({ region, onPress }: { region: string; onPress: () => void }) {
  const text = region || '省市区县、乡镇等';
  return (
    <Button label={`所在地区，${text}`} onPress={onPress} style={styles.row}>
      <Text style={styles.label}>所在地区</Text>
      <Text style={[styles.value, !region && styles.placeholder]}>{text}</Text>
      <Mark source={imgs.msg.arrow_right} width={s(14)} />
    </Button>
  );
}

const styles = StyleSheet.create({
  row: {
    ...looks.row,
    minHeight: s(52),
    paddingHorizontal: s(16),
    backgroundColor: colors.surface,
  },
  label: { minWidth: s(76), fontSize: s(15) },
  value: { flex: 1, minWidth: 0, fontSize: s(15) },
  placeholder: { color: colors.faintText },
});
