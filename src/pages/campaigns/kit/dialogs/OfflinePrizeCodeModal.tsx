/*
 * Shows a pick-up code with the prize's name and notes, and a banner advert if asked for. The
 * banner moves below the code when there is a notice to read first.
 */
import { useState, type ComponentProps } from 'react';

import type { OfflineTakeCode } from '@/api/missionRecords';
import { BannerAd } from '@/components/adverts/BannerAd';
import { pickUpNotice } from '@/missions/pickUp';
import { PickUpContent } from '@/missions/PickUpContent';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import { CampaignDialog, DialogText, DialogTitle, type DialogWays } from './CampaignDialog';

type Content = Pick<ComponentProps<typeof PickUpContent>, 'size' | 'noticeOf' | 'footer'>;

interface Props extends DialogWays, Content {
  code: OfflineTakeCode;
  /** Null for none. */
  title?: string | null;
  /** Stands in the place of missing notes. */
  filler?: string;
  hasBanner?: boolean;
}

/**
 * With the card's padding of 20 on both sides, 335 makes the 375 that the dialog is given.
 */
const BANNER = { width: s(335), height: s(107), borderRadius: s(16) };

/** The code for which a gift is handed over. */
export function OfflinePrizeCodeModal(props: Props) {
  // The default title stands in for undefined only, so null really leaves it out.
  const { code, title = '恭喜获得', filler, hasBanner, size, noticeOf, footer, ...ways } = props;
  // Lasts as long as the dialog is mounted; the next one shows the advert again.
  const [isBannerGone, setBannerGone] = useState(false);
  const banner = hasBanner && !isBannerGone && (
    <BannerAd
      locationId={AdvertisingSpaceID.clockBanner}
      styles={BANNER}
      onFeedAdClose={() => setBannerGone(true)}
    />
  );
  // The reason why there is no code comes before the advert.
  const hasNotice = !!(noticeOf ?? pickUpNotice)(code);
  // The width follows `hasBanner`, so the card does not shrink when the advert is closed.
  return (
    <CampaignDialog label="领取二维码" width={hasBanner ? 375 : undefined} {...ways}>
      {!!title && <DialogTitle>{title}</DialogTitle>}
      <DialogText>{code.prizeName}</DialogText>
      {!hasNotice && banner}
      <PickUpContent code={code} size={size} noticeOf={noticeOf} footer={footer}>
        <DialogText small>{code.prizeNotes || filler}</DialogText>
      </PickUpContent>
      {hasNotice && banner}
    </CampaignDialog>
  );
}
