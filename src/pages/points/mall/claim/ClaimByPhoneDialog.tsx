/*
 * Lets the rider claim the goods of one order with a phone number and an SMS code. The parent
 * decides through `orderId` whether it shows, while the typed texts and the countdown come from
 * `usePhoneClaim`. That hook runs even while nothing is drawn, which is how they survive closing
 * and reopening. `submit` turns the outcome of the claim into closing, a message or another try.
 */
import { StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { showDialog } from '@/components/overlay/dialog';
import { PillButton } from '@/components/Pill';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CentredDialog, dialogLooks } from '../../parts/CentredDialog';
import { looks } from '../../parts/looks';
import { WideButton } from '../../parts/WideButton';

import { usePhoneClaim } from './usePhoneClaim';

interface Props {
  /** The dialog shows while there is one. */
  orderId: Numeric | undefined;
  onClose: (orderId: Numeric) => void;
  /** After the rider has read that it went well, and where only the order can tell. */
  onClaimed: () => void;
}

/** Claims goods with a phone number and its SMS code. Keep it mounted: it remembers both. */
export function ClaimByPhoneDialog({ orderId, onClose, onClaimed }: Props) {
  const { claim, wait, askCode } = usePhoneClaim();
  // Tests for undefined and not for falsiness, so an id of 0 would still open the dialog. It has
  // to stay below the hook.
  if (orderId === undefined) return null;

  const submit = async () => {
    const state = await claim.submit(orderId);
    // Any other state, or none once the screen has closed, leaves the dialog open with its texts
    // for another try.
    if (state !== 'made' && state !== 'unclear') return;
    onClose(orderId);
    // An unclear outcome is not announced as a success: the screen hears of it at once, whereas
    // after 'made' it hears when the button is pressed.
    if (state === 'unclear') return onClaimed();
    showDialog({
      title: '领取成功',
      buttons: [{ text: '好的', primary: true, onPress: onClaimed }],
    });
  };

  // The fields are uncontrolled because the setters of `claim` cause no render; `defaultValue`
  // brings the texts back when the dialog opens again. A `wait` of 0 still shows "0s" and disables
  // the button, since only undefined means that a code may be asked for.
  return (
    <CentredDialog label="领取奖励" onClose={() => onClose(orderId)}>
      <Text style={dialogLooks.title} role="heading">
        领取奖励
      </Text>
      <Text style={dialogLooks.note}>输入手机号，领取你兑换的奖励。</Text>
      <View style={styles.box}>
        <TextField
          label="请输入手机号"
          numeric
          maxLength={11}
          defaultValue={claim.phone}
          onChangeText={claim.setPhone}
          style={styles.field}
        />
      </View>
      <View style={styles.box}>
        <TextField
          label="请输入验证码"
          numeric
          maxLength={6}
          defaultValue={claim.code}
          onChangeText={claim.setCode}
          style={styles.field}
        />
        <PillButton
          text={wait === undefined ? '获取' : `${wait}s`}
          disabled={wait !== undefined}
          onPress={askCode}
        />
      </View>
      <WideButton title="领取奖励" onPress={submit} />
    </CentredDialog>
  );
}

const styles = StyleSheet.create({
  box: {
    ...looks.row,
    paddingHorizontal: s(12),
    borderRadius: s(8),
    backgroundColor: colors.background,
  },
  field: { flex: 1, minWidth: 0, fontSize: s(15) },
});
