/*
 * Shows adverts whose activity numbers come as a comma list. Both pages take their data and grab
 * from useActivity and draw through one shared detail view; they differ in the request a grab
 * sends and in whether a contact form comes first. After a successful grab the hook shows a
 * dialog, and closing it loads the advert again.
 */
import { useState } from 'react';

import { appCouponMailRush, getCouponRush, type ActivityCouponCard } from '@/api/coupons';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { s } from '@/utils/scaleSize';

import type { CouponsRoutes } from '../routes';

import type { ActivityView } from './Activity';
import { ActivityFrame, ActivityPicture, RulesBox } from './ActivityFrame';
import { ActivityRow } from './activityRows';
import { asksForContact, bannerAddress, commaList, fitted } from './advertRules';
import { ClaimForm } from './ClaimForm';
import { useActivity } from './useActivity';

interface Props extends ActivityView {
  isEmpty: boolean;
  onGrab: (card: ActivityCouponCard) => void | Promise<void>;
}

/**
 * isEmpty stands only for a missing advert id. While the detail loads, or if its first load fails,
 * the frame stays with no blocks in it.
 */
function ActivityDetail({ detail, cards, isEmpty, onGrab }: Props) {
  // Only a plain address counts as a banner here. It brings no proportions, hence the fixed size
  // below; a picture record gives undefined and no banner.
  const uri = detail && bannerAddress(detail);
  return (
    <ActivityFrame title={detail?.advName} isEmpty={isEmpty}>
      {detail?.advId != null && (
        <>
          {!!uri && <ActivityPicture picture={{ uri, width: s(345), height: s(175) }} />}
          {cards.map((card) => (
            <ActivityRow key={card.issueAppId} card={card} onGrab={onGrab} />
          ))}
          <ActivityPicture picture={fitted(detail.backgroundImg, s(343))} />
          <RulesBox html={detail.richDescribe} isHeaded />
        </>
      )}
    </ActivityFrame>
  );
}

/** An activity whose coupons are had with one tap. */
export function ActivtuType1Page({ route }: ScreenProps<CouponsRoutes['ActivtuType1Page']>) {
  const advId = route.params?.advId;
  const { detail, cards, grab } = useActivity(commaList, { advId });
  // This request takes the issue alone, so the advert id that grab also offers is left out.
  const onGrab = (card: ActivityCouponCard) =>
    grab(card, ({ issueAppId }) => getCouponRush({ issueAppId }));
  return <ActivityDetail detail={detail} cards={cards} isEmpty={advId == null} onGrab={onGrab} />;
}

/** An activity that may ask for the rider's name and number first. */
export function ActivtuSendMail({ route }: ScreenProps<CouponsRoutes['ActivtuSendMail']>) {
  const advId = route.params?.advId;
  const { detail, cards, grab } = useActivity(commaList, { advId });
  // The card is wrapped in a new object at each tap, so two forms for the same card can still be
  // told apart in submit.
  const [claim, setClaim] = useState<{ card: ActivityCouponCard }>();

  const send = (card: ActivityCouponCard, condition?: string) =>
    grab(card, (ids) => appCouponMailRush({ condition, ...ids }));
  // The form is skipped only where isCollect is 1, as number or text. '{"isCollect":"1"}' sends at
  // once, while 0, a missing value or unreadable JSON opens the form.
  const onGrab = (card: ActivityCouponCard) =>
    detail && asksForContact(detail) ? setClaim({ card }) : send(card);
  const submit = async (condition: string) => {
    // grab gives the same empty result after success and failure, so the form closes in both
    // cases.
    if (claim) await send(claim.card, condition);
    // Meanwhile the rider may have opened another form.
    setClaim((open) => (open === claim ? undefined : open));
  };

  return (
    <>
      <ActivityDetail detail={detail} cards={cards} isEmpty={advId == null} onGrab={onGrab} />
      {claim && <ClaimForm onSubmit={submit} onClose={() => setClaim(undefined)} />}
    </>
  );
}
