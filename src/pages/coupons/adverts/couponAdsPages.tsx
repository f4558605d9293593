/*
 * Holds an advert's own page with its first coupons and the page that lists all of them. The first
 * loads by id and hands its coupons and detail on through the route, so the second can begin
 * without a request. Both draw the same rows and grab through useAdvert, which reloads the page
 * after a success.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { appAdvActRush, type ActivityCouponCard } from '@/api/coupons';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useReload } from '@/app/useReload';
import { BannerAd } from '@/components/adverts/BannerAd';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import type { CouponsRoutes } from '../routes';

import { fitted, jsonList, loadAdvert, withIssues, type Advert } from './advert';
import { AdvertFrame, AdvertPicture, RulesBox } from './AdvertFrame';
import { IssueOnPicture } from './issueRows';
import { useAdvert, type Grab } from './useAdvert';

/** So many coupons stand on the advert's own page; from so many on there is the link to all. */
const SHOWN = 3;

const BANNER = { width: s(345), height: s(80), borderRadius: s(10) };

/**
 * The rows choose the endpoint, while grab adds the ids and handles the answer.
 */
const Rows = ({ issues, grab }: { issues: ActivityCouponCard[]; grab: Grab }) =>
  issues.map((issue) => (
    <IssueOnPicture
      key={issue.issueAppId}
      issue={issue}
      onGrab={() => grab(issue, appAdvActRush)}
    />
  ));

/**
 * The detail goes along because the list page needs its id for a grab and its activity numbers to
 * ask for the coupons again.
 */
const showAll = ({ detail, issues }: Advert) =>
  routerHelper.navigate({
    name: 'CouponAdsListPage',
    params: { cardList: issues, couponsData: detail },
  });

const Heading = ({ advert }: { advert: Advert }) => (
  <View style={styles.heading}>
    <Text style={styles.title} role="heading">
      优惠券
    </Text>
    {advert.issues.length >= SHOWN && (
      <Button label="查看更多" onPress={() => showAll(advert)} style={styles.more}>
        <Text style={styles.link}>{'查看更多>'}</Text>
      </Button>
    )}
  </View>
);

/** An advert with its first coupons. */
export function CouponAdsPage({ route }: ScreenProps<CouponsRoutes['CouponAdsPage']>) {
  // Without an id loadAdvert sends no request and gives an empty detail, which isNone below then
  // recognises.
  const { advert, grab } = useAdvert(() => loadAdvert(route.params?.advId, jsonList));
  // Once closed, the banner stays away for as long as this page is mounted, reloads included.
  const [hasBanner, setHasBanner] = useState(true);
  useReload(advert.reload);

  // Emptiness is judged by the id and not by the coupons, so an advert without coupons still shows
  // its pictures and rules. The title stays blank until the advert is there.
  return (
    <AdvertFrame
      title={advert.now.state === 'there' ? advert.now.value.detail.advName : ''}
      top={
        hasBanner && (
          <BannerAd
            locationId={AdvertisingSpaceID.couponBanner}
            styles={BANNER}
            onFeedAdClose={() => setHasBanner(false)}
          />
        )
      }
      of={advert}
      isNone={({ detail }) => detail.advId == null}
    >
      {(shown) => (
        <>
          <AdvertPicture picture={fitted(shown.detail.bannerImg, s(345))} />
          {shown.issues.length > 0 && <Heading advert={shown} />}
          <Rows issues={shown.issues.slice(0, SHOWN)} grab={grab} />
          <AdvertPicture picture={fitted(shown.detail.backgroundImg, s(345))} />
          <RulesBox html={shown.detail.richDescribe} />
        </>
      )}
    </AdvertFrame>
  );
}

/** Begins with what the page before has loaded. */
function listLoad({ cardList, couponsData = {} }: CouponsRoutes['CouponAdsListPage'] & {}) {
  // An empty card list still counts as known and is shown without a request; only a missing one
  // leads to asking at once.
  let known = cardList && { detail: couponsData, issues: cardList };
  return async () => {
    // The first call takes what was handed over. Later ones ask for the coupons anew but keep the
    // detail from the route.
    const advert = known ?? (await withIssues(couponsData, jsonList));
    // Without this, the reload after a grab would bring back the old list with its old counts.
    known = undefined;
    return advert;
  };
}

/** All coupons of that advert. */
export function CouponAdsListPage({ route }: ScreenProps<CouponsRoutes['CouponAdsListPage']>) {
  // The initialiser runs once per mount, so the loader and its memory of being used survive later
  // renders.
  const [load] = useState(() => listLoad(route.params ?? {}));
  const { advert, grab } = useAdvert(load);
  // This page has nothing but coupons to show, so here an empty list does count as none.
  return (
    <AdvertFrame title="优惠券" of={advert} isNone={({ issues }) => issues.length === 0}>
      {({ issues }) => <Rows issues={issues} grab={grab} />}
    </AdvertFrame>
  );
}

/**
 * The heading's negative bottom margin cancels the s(10) that each coupon row keeps above itself,
 * so the first row follows the heading directly.
 */
const styles = StyleSheet.create({
  heading: {
    width: s(345),
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: -s(10),
  },
  title: { flex: 1, fontSize: s(16), fontWeight: 'bold' },
  more: { minHeight: s(44), justifyContent: 'center' },
  link: { fontSize: s(13), color: colors.secondaryText },
});
