/*
 * Edits a delivery address in a dialog, with a separate picker for the region. The form is a local
 * copy of the address passed in, and the text fields and the picker both write to it. Nothing
 * reaches the parent until save finds no gap and calls onConfirm. With disable set, the fields are
 * read-only, the region button is off and the save button is gone.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import type { Receiver } from '@/api/mallRecords';
import { Button } from '@/components/Button';
import { toastUtil } from '@/components/overlay/toast';
import { RegionPicker, type Region } from '@/components/picker/RegionPicker';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { receiverOf, regionOf } from '@/pages/points/mall/addresses/addresses';
import { s } from '@/utils/scaleSize';

import { CampaignDialog, DialogTitle } from '../../../kit/dialogs/CampaignDialog';
import { CampaignPill } from '../../../kit/looks/CampaignPill';
import { texts } from '../../../kit/looks/texts';

import { missingInAddress, PHONE_LENGTH } from './missingInAddress';

interface Props {
  myAddressInfo?: Partial<Receiver>;
  /** The address can be read, but not changed. */
  disable?: boolean;
  onClose: () => void;
  onConfirm: (form: Receiver) => void | Promise<void>;
}

/** Where the gift of `InviteSection` is sent. Mount it only while it is to show. */
export function AddressModal({ myAddressInfo, disable, onClose, onConfirm }: Props) {
  // The address is read once, on mount; a later change of myAddressInfo does not reach the form.
  // That is why the dialog has to be mounted afresh each time it is shown.
  const [form, setForm] = useState(() => receiverOf(myAddressInfo));
  const [isPicking, setIsPicking] = useState(false);
  // Stays empty until a province is chosen, and the button then shows its faint hint instead.
  const region = form.receiverProvince && regionOf(form).join(' ');
  // Ties one text field to one key of the form, so that the fields differ only in their labels and
  // input options.
  const bind = (key: keyof Receiver) => ({
    value: form[key],
    // Builds on the latest form rather than the one from this render, so that changes made close
    // together do not overwrite each other.
    onChangeText: (text: string) => setForm((before) => ({ ...before, [key]: text })),
    readOnly: disable,
    returnKeyType: 'done' as const,
    submitBehavior: 'blurAndSubmit' as const,
    style: [texts.fill, texts.plain, styles.field],
  });

  const pick = () => {
    // The region button is no text field, so the keyboard may still be up from the field edited
    // before and would share the screen with the picker.
    Keyboard.dismiss();
    setIsPicking(true);
  };
  // A region may have fewer than three parts. The empty defaults then clear the old city and
  // district, which would otherwise stay behind under a new province.
  const takeRegion = ([receiverProvince, receiverCity = '', receiverDistrict = '']: Region) => {
    setForm({ ...form, receiverProvince, receiverCity, receiverDistrict });
    setIsPicking(false);
  };
  const save = () => {
    // missingInAddress returns the message for the rider, or something falsy when the form is
    // complete. With a message the dialog stays open and onConfirm is not called. Closing after a
    // successful save is left to the parent, as onClose is not called here.
    const missing = missingInAddress(form);
    return missing ? toastUtil.message(missing) : onConfirm(form);
  };

  return (
    <>
      <CampaignDialog
        label="填写收货地址"
        width={330}
        onClose={onClose}
        closeButton={null}
        backdropCloses
      >
        <DialogTitle>填写收货地址</DialogTitle>
        <Row label="姓名">
          <TextField
            label="请输入收货人姓名"
            autoComplete="off"
            clearButtonMode="while-editing"
            {...bind('receiver')}
          />
        </Row>
        <Row label="手机号">
          <TextField
            label="请输入收货人手机号"
            numeric
            maxLength={PHONE_LENGTH}
            {...bind('receiveNumber')}
          />
        </Row>
        <Row label="收货地址">
          <Button
            label={`收货地址，${region || '请选择'}`}
            disabled={disable}
            onPress={pick}
            style={[texts.row, texts.fill]}
          >
            <Text style={[texts.plain, texts.fill, !region && styles.faint]}>
              {region || '省市区县、乡镇等'}
            </Text>
            <Text style={[texts.plain, styles.faint]}>›</Text>
          </Button>
        </Row>
        <Row label="">
          <TextField label="街道、楼牌号等" multiline {...bind('receiverAddress')} />
        </Row>
        {!disable && <CampaignPill label="保存" size="large" onPress={save} />}
      </CampaignDialog>
      <RegionPicker
        visible={isPicking}
        value={regionOf(form)}
        onConfirm={takeRegion}
        onCancel={() => setIsPicking(false)}
      />
    </>
  );
}

/**
 * An empty label still takes up its minimum width, which lines the street field up with the fields
 * above it.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={[texts.row, styles.row]}>
    <Text style={[texts.plain, styles.label]}>{label}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: s(45), borderBottomWidth: 1, borderColor: colors.line },
  label: { minWidth: s(68) },
  field: { minWidth: 0 },
  faint: { color: colors.faintText },
});
