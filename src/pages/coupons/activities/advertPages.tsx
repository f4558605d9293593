/*
 * Shows an advert's coupons on two pages: a short one that loads the advert by its id, and a full
 * list that starts from what the first hands over. Both draw the same rows and send the same grab
 * request. The detail travels along with the cards because a grab takes its advert id from there,
 * and a later reload of the cards takes the activity numbers from it.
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

import { ActivityFrame, ActivityPicture, RulesBox } from './ActivityFrame';
import { AdvertRow } from './activityRows';
import { fitted, jsonList } from './advertRules';
import { useActivity } from './useActivity';

/** So many cards stand on the advert's own page; from so many on there is the link to all. */
const SHOWN = 3;

const BANNER = { width: s(345), height: s(80), borderRadius: s(10) };

interface RowsProps {
  cards: ActivityCouponCard[];
  grab: ReturnType<typeof useActivity>['grab'];
}

/**
 * The request is bound here, so a row only has to report the tap. Both pages thus share one way to
 * grab, and the hook deals with the answer.
 */
const Rows = ({ cards, grab }: RowsProps) =>
  cards.map((card) => (
    <AdvertRow key={card.issueAppId} card={card} onGrab={() => grab(card, appAdvActRush)} />
  ));

/** An advert with its first coupons. */
export function CouponAdsPage({ route }: ScreenProps<CouponsRoutes['CouponAdsPage']>) {
  const { detail, cards, load, grab } = useActivity(jsonList, { advId: route.params?.advId });
  // Closing the banner lasts as long as this page stays mounted; reloading the advert does not
  // bring it back.
  const [hasBanner, setHasBanner] = useState(true);
  // load keeps its identity while the advert id stays the same. Where loads overlap, Activity
  // checks each answer before it sets the view, so an outdated one is dropped.
  useReload(load);

  // Hands over all loaded cards, not just those drawn here. With 5 cards this page draws 3 and the
  // list page starts with 5.
  const showAll = () =>
    routerHelper.navigate({
      name: 'CouponAdsListPage',
      params: { cardList: cards, couponsData: detail },
    });

  // Only a missing id makes the page empty. An advert without cards still shows its pictures and
  // rules, but no coupon heading.
  return (
    <ActivityFrame title={detail?.advName} isEmpty={route.params?.advId == null}>
      {hasBanner && (
        <BannerAd
          locationId={AdvertisingSpaceID.couponBanner}
          styles={BANNER}
          onFeedAdClose={() => setHasBanner(false)}
        />
      )}
      {detail?.advId != null && (
        <>
          <ActivityPicture picture={fitted(detail.bannerImg, s(345))} />
          {cards.length > 0 && (
            <View style={styles.heading}>
              <Text style={styles.title} role="heading">
                优惠券
              </Text>
              {cards.length >= SHOWN && (
                <Button label="查看更多" onPress={showAll} style={styles.more}>
                  <Text style={styles.link}>{'查看更多>'}</Text>
                </Button>
              )}
            </View>
          )}
          <Rows cards={cards.slice(0, SHOWN)} grab={grab} />
          <ActivityPicture picture={fitted(detail.backgroundImg, s(345))} />
          <RulesBox html={detail.richDescribe} />
        </>
      )}
    </ActivityFrame>
  );
}

/** All coupons of that advert. */
export function CouponAdsListPage({ route }: ScreenProps<CouponsRoutes['CouponAdsListPage']>) {
  // Without a detail the cards can still be drawn, but a grab then finds no advert id and returns
  // without sending anything.
  const known = { detail: route.params?.couponsData, cards: route.params?.cardList ?? [] };
  // No advId is given, so the hook's first load returns at once and the handed cards stay. After a
  // successful grab, closing the dialog reloads the cards alone.
  const { cards, grab } = useActivity(jsonList, { known });
  // Emptiness follows the cards here, not the id, so a reload of the cards that fails also leads
  // to the empty view.
  return (
    <ActivityFrame title="优惠券" isEmpty={cards.length === 0}>
      <Rows cards={cards} grab={grab} />
    </ActivityFrame>
  );
}

/**
 * The heading's negative bottom margin draws the first row closer, against the distance that each
 * block keeps above itself.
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
