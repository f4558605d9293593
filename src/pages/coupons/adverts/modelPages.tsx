/*
 * Shows two models of advert that look alike but hand out their coupons differently. Both load by
 * id, expect comma-separated activity numbers and draw through ModelPage. One sends the grab at
 * the tap; the other may first put a form in between and sends what was entered along with it.
 */
import { useState } from 'react';

import { appCouponMailRush, getCouponRush, type ActivityCouponCard } from '@/api/coupons';
import type { ScreenProps } from '@/app/navigation/routeTable';
import type { Loadable } from '@/components/loaded/useLoad';
import { s } from '@/utils/scaleSize';

import type { CouponsRoutes } from '../routes';

import {
  asksForContact,
  bannerAddress,
  commaList,
  fitted,
  loadAdvert,
  type Advert,
} from './advert';
import { AdvertFrame, AdvertPicture, RulesBox } from './AdvertFrame';
import { ClaimForm } from './ClaimForm';
import { IssueRow } from './issueRows';
import { useAdvert } from './useAdvert';

interface Props {
  advert: Loadable<Advert>;
  onGrab: (issue: ActivityCouponCard) => void | Promise<void>;
}

/**
 * Undefined while the advert is loading or has failed, so callers must cope without a detail.
 */
const detailOf = ({ now }: Loadable<Advert>) =>
  now.state === 'there' ? now.value.detail : undefined;

/** What the adverts of both models look like. */
const ModelPage = ({ advert, onGrab }: Props) => (
  <AdvertFrame
    title={detailOf(advert)?.advName}
    of={advert}
    isNone={({ detail }) => detail.advId == null}
  >
    {({ detail, issues }) => {
      // This banner is a plain address without a size, so it gets a fixed one. The background
      // picture is a record with its own measures and keeps its proportions.
      const uri = bannerAddress(detail);
      return (
        <>
          {!!uri && <AdvertPicture picture={{ uri, width: s(345), height: s(175) }} />}
          {issues.map((issue) => (
            <IssueRow key={issue.issueAppId} issue={issue} onGrab={onGrab} />
          ))}
          <AdvertPicture picture={fitted(detail.backgroundImg, s(343))} />
          <RulesBox html={detail.richDescribe} isHeaded />
        </>
      );
    }}
  </AdvertFrame>
);

/** An advert whose coupons are had with one tap. */
export function ActivtuType1Page({ route }: ScreenProps<CouponsRoutes['ActivtuType1Page']>) {
  // 'A,B' is read as two activities. Data in JSON form gives an advert without coupons.
  const { advert, grab } = useAdvert(() => loadAdvert(route.params?.advId, commaList));
  // This endpoint takes the issue's id alone, so the advert's id that grab supplies is dropped.
  return (
    <ModelPage
      advert={advert}
      onGrab={(issue) => grab(issue, ({ issueAppId }) => getCouponRush({ issueAppId }))}
    />
  );
}

/** An advert that may ask for the rider's name and number first. */
export function ActivtuSendMail({ route }: ScreenProps<CouponsRoutes['ActivtuSendMail']>) {
  const { advert, grab } = useAdvert(() => loadAdvert(route.params?.advId, commaList));
  // The wrapper object is new at each opening, so two openings for the same issue can still be
  // told apart.
  const [claim, setClaim] = useState<{ issue: ActivityCouponCard }>();

  // The condition stays undefined where no form was asked for.
  const send = (issue: ActivityCouponCard, condition?: string) =>
    grab(issue, (ids) => appCouponMailRush({ condition, ...ids }));
  // The form is skipped only where the advert's message has isCollect equal to 1; a missing or
  // unreadable message leads to the form.
  const onGrab = (issue: ActivityCouponCard) =>
    asksForContact(detailOf(advert) ?? {}) ? setClaim({ issue }) : send(issue);
  // The form closes once the send is over, whether or not it brought a coupon, because grab
  // returns alike in both cases.
  const submit = async (condition: string) => {
    if (claim) await send(claim.issue, condition);
    // Meanwhile the rider may have opened another form.
    setClaim((open) => (open === claim ? undefined : open));
  };

  return (
    <>
      <ModelPage advert={advert} onGrab={onGrab} />
      {claim && <ClaimForm onSubmit={submit} onClose={() => setClaim(undefined)} />}
    </>
  );
}
