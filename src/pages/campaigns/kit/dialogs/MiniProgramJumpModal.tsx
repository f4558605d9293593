/*
 * Asks the rider a question and offers to cancel or to jump to a WeChat mini program, with a
 * warning about accounts below. Only the cancel button and the dialog's own ways out call
 * `onClose`; the jump leaves the dialog mounted.
 */
import { StyleSheet, View } from 'react-native';

import { settings } from '@/app/settings/settings';
import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { WechatHelper } from '@/platform/WechatHelper';
import { s } from '@/utils/scaleSize';

import { CampaignPill } from '../looks/CampaignPill';

import { CampaignDialog, DialogText } from './CampaignDialog';

/**
 * The id is read at each press, not when the module loads.
 */
const jump = () => WechatHelper.toWXMiniProgram(settings.operatorMiniProgramId, '');

/** Offers the way to the operator's mini program. It is still open when the rider comes back. */
export const MiniProgramJumpModal = (props: { question: string; onClose: () => void }) => (
  <CampaignDialog label="跳转至微信小程序" onClose={props.onClose} closeButton={null}>
    <DialogText>{props.question}</DialogText>
    <Mark source={imgs.labour.step_icon} width={s(200)} height={s(72)} />
    <View style={styles.buttons}>
      <CampaignPill label="取消" tone="outline" onPress={props.onClose} />
      <CampaignPill label="去跳转" onPress={jump} />
    </View>
    <View style={styles.warning}>
      <Mark source={imgs.labour.lament} width={s(16)} />
      <Text style={styles.note}>
        为了保证活动的顺利参与，公交APP的登录账号需和微信小程序的登录账号一致
      </Text>
    </View>
  </CampaignDialog>
);

/**
 * The dialog centres its content, so the warning has to stretch itself to get the full width;
 * `flex: 1` then wraps the note beside its icon.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: s(24), marginBottom: s(4) },
  warning: { alignSelf: 'stretch', flexDirection: 'row', gap: s(6) },
  note: { flex: 1, fontSize: s(12), color: colors.secondaryText },
});
