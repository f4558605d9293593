/*
 * Asks the rider to confirm an exchange for points, naming the price and warning that it can't be
 * refunded.
 */
import { View } from 'react-native';

import { CampaignDialog, DialogText, DialogTitle } from '../../kit/dialogs/CampaignDialog';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';

interface Props {
  price: number;
  /**
   * The confirming pill calls this alone, without `onClose`, so closing the dialog after the
   * exchange is up to whoever passes it in.
   */
  onConfirm: () => Promise<void>;
  onClose: () => void;
}

export const ExchangeDialog = ({ price, onConfirm, onClose }: Props) => (
  <CampaignDialog label="确认兑换" onClose={onClose} closeMark={false} closeButton={null}>
    <DialogTitle>确认兑换</DialogTitle>
    <DialogText>
      本次兑换需要消耗<Accent>{`${price}积分`}</Accent>
    </DialogText>
    <DialogText small>一旦兑换成功，概不退款</DialogText>
    <View style={texts.middleRow}>
      <CampaignPill label="取消" tone="outline" onPress={onClose} />
      <CampaignPill label="确认" onPress={onConfirm} />
    </View>
  </CampaignDialog>
);
