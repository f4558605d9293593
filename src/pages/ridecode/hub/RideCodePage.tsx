/*
 * Puts together the hub of ride codes: the tabs, the card below them, the skin around it and a
 * banner at the foot. `useVisit` holds the chosen tab and the opener's wishes, and both tab
 * presses and fulfilled wishes go through its `change`. Authorisation, counts and skin load on
 * their own from one shared screen life, so the page can be drawn before they have arrived.
 */
import { useEffect, useState } from 'react';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { useEvent } from '@/app/useEvent';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { DISTRICT_COLOUR, homeCity } from '@/codes/cities';
import { brighten } from '@/codes/whileShown';
import { BannerAd } from '@/components/adverts/BannerAd';
import { toastUtil } from '@/components/overlay/toast';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import { CodePage } from '../shared/CodePage';
import type { CodeTab } from '../shared/CodeTabs';

import { Decorated } from './Decorated';
import { HubCards } from './HubCards';
import { useAuthorisation, useRedirect } from './useAuthorisation';
import { useCounts } from './useCounts';
import { useSkin } from './useSkin';
import { useVisit, type RideCodeParams, type TabName } from './useVisit';

interface HubTab extends CodeTab<TabName> {
  /** Told to a rider who taps it before authorising the app. Without it the tab is always open. */
  refusal?: string;
}

/** From left to right. */
const hubTabs: HubTab[] = [
  {
    name: 'customBus',
    label: '定制公交',
    icon: imgs.home.dingzhigongjiao2,
    refusal: '请先完善公交信息',
  },
  { name: 'bus', label: '公交', icon: imgs.ridecode.gongjiao },
  { name: 'metro', label: '地铁', icon: imgs.ridecode.ditie, refusal: '请先授权app' },
  { name: 'district', label: '汐湾公交', icon: imgs.ridecode.xwgj, refusal: '请先授权app' },
  { name: 'tickets', label: '票夹', icon: imgs.ridecode.Tickets, refusal: '请先授权' },
];

const bannerSize = { width: s(345), height: s(80), borderRadius: s(16) };

/** The ride codes of the home city, one tab for each service. */
export function RideCodePage({ route }: ScreenProps<RideCodeParams | undefined>) {
  // `opening` goes up by one when new params arrive and serves as the key of `HubCards`, so React
  // mounts the cards afresh instead of carrying their state over from the earlier opening.
  const { visit, opening, change } = useVisit(route.params);
  const screen = useScreenLife();
  const { authorisation, authorise } = useAuthorisation(screen);
  // `hasAccount` is taken out so that `counts` holds nothing but numbers under tab names, here
  // `customBus` and `tickets`, and can be used as the badges.
  const { hasAccount, ...counts } = useCounts(screen);
  const skin = useSkin(screen);
  // Closing the advert removes the whole footer for as long as this page stays mounted.
  const [hasBanner, setHasBanner] = useState(true);

  useEffect(brighten, []);
  useEvent('upDateSigned', () => change({ tab: 'bus' }));
  // Without authorisation this passes undefined, which the hook takes as the home city, so the
  // rider stays here to authorise first and is led on afterwards.
  useRedirect(authorisation === 'given' ? route.params?.defaultCity : undefined);

  // A refusal holds for 'unknown' as well as 'missing'. A tap on `metro` before the authorisation
  // is given shows its toast and leaves the visit as it was, while `bus` has no refusal and opens
  // at once. Tabs set by the params do not pass through here.
  const select = (tab: TabName) => {
    const refusal = hubTabs.find(({ name }) => name === tab)?.refusal;
    if (refusal && authorisation !== 'given') toastUtil.message(refusal);
    else change({ tab });
  };
  const badges: Partial<Record<TabName, number>> = counts;
  // The district tab has its own colour and goes without the skin, both in the page's picture and
  // around the card.
  const isDistrict = visit.tab === 'district';
  return (
    <CodePage
      city={homeCity}
      tabs={hubTabs.map((tab) => ({ ...tab, badge: badges[tab.name] }))}
      selected={visit.tab}
      onSelect={select}
      colour={isDistrict ? DISTRICT_COLOUR : undefined}
      picture={isDistrict ? undefined : (skin?.skinUrlTwo ?? undefined)}
      footer={
        hasBanner && (
          <BannerAd
            locationId={AdvertisingSpaceID.qrCodeBanner}
            styles={bannerSize}
            onFeedAdClose={() => setHasBanner(false)}
          />
        )
      }
    >
      <Decorated skin={isDistrict ? undefined : skin}>
        <HubCards
          key={opening}
          visit={visit}
          onUsed={(wish) => change({ [wish]: undefined })}
          authorisation={authorisation}
          onAuthorise={authorise}
          hasTicketAccount={hasAccount}
        />
      </Decorated>
    </CodePage>
  );
}
