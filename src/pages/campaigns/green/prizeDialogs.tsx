/*
 * Shows a prize in a campaign dialog with a single button. Both dialogs share `PrizeCard` and
 * differ in title and button. The lottery's button takes the prize if it waits to be collected and
 * otherwise just closes the dialog.
 */
import type { Prize } from '@/api/missionRecords';
import { s } from '@/utils/scaleSize';

import { CampaignDialog, DialogText, DialogTitle } from '../kit/dialogs/CampaignDialog';
import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill, type CampaignPillProps } from '../kit/looks/CampaignPill';

import { waitsAtCounter } from './greenView';

interface Props {
  /**
   * May be missing after a reload; the card then has no picture or name but can still be closed.
   */
  prize?: Prize;
  onTake: () => Promise<void>;
  onClose: () => void;
}

/**
 * The frame knows nothing of taking: each dialog turns `onTake` into a button first.
 */
type Frame = Omit<Props, 'onTake'> & { title: string; button: CampaignPillProps };

const PrizeCard = ({ title, prize, button, onClose }: Frame) => (
  <CampaignDialog label={title} onClose={onClose} closeButton={null}>
    <DialogTitle>{title}</DialogTitle>
    <SquarePicture picture={prize?.imgUrl} size={s(120)} />
    <DialogText>{prize?.prizeName}</DialogText>
    <CampaignPill size="large" {...button} />
  </CampaignDialog>
);

/** What the lottery has given. */
export function AllModal({ onTake, ...props }: Props) {
  const button = waitsAtCounter(props.prize)
    ? { label: '去领取', onPress: onTake }
    : { label: '我知道了', onPress: props.onClose };
  return <PrizeCard {...props} title="我的奖品" button={button} />;
}

/** The medal, ready to be taken. */
export const AllModalTwo = ({ onTake, ...props }: Props) => (
  <PrizeCard {...props} title="电子勋章" button={{ label: '立即领取', onPress: onTake }} />
);
