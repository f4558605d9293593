/*
 * Puts the tab together from the stored user record and the data of useMine. The account card,
 * both entry grids, the invitation and the points get their share as props, so they follow
 * whatever these two hooks return. Only the banner's visibility is state of the page itself.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { imgs } from '@/assets/imgs';
import { BannerAd } from '@/components/adverts/BannerAd';
import { colors } from '@/components/theme';
import { screenSize } from '@/platform/screenSize';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import { useUserInfo } from '../session/useUserInfo';

import { AccountCard } from './AccountCard';
import { accountEntries, moreEntries } from './entries';
import { MineEntryGrid } from './MineEntryGrid';
import { InvitationRow } from './InvitationRow';
import { PointsSection } from './PointsSection';
import { useMine } from './useMine';
import { VoiceModeExit } from './VoiceModeExit';

/** The tab "我的": the rider's account, and all that hangs on it. */
export function MinePage() {
  const { top } = useSafeAreaInsets();
  const user = useUserInfo();
  // PointsSection gets refresh as onSignedIn, so a sign-in there can renew the data that the other
  // sections show as well.
  const { mine, refresh } = useMine();
  // Closing the advert hides it until the page is mounted anew.
  const [hasBanner, setHasBanner] = useState(true);
  // The sky strip and the ground picture come first and are positioned absolutely, so they take no
  // room and the sections are drawn over them. The top inset is the strip's height and the
  // picture's start, so the two meet without a gap.
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + s(20) }]}
    >
      <View style={[styles.sky, { height: top }]} />
      <Image source={imgs.mine.headerbg} style={[styles.ground, { top }]} />
      <AccountCard user={user} badge={mine.badge} />
      <MineEntryGrid title="常用功能" entries={accountEntries(mine)} />
      <InvitationRow {...mine.invitation} />
      <PointsSection mine={mine} isLoggedIn={!!user?.loginName} onSignedIn={refresh} />
      <MineEntryGrid title="常用功能" entries={moreEntries(mine)} />
      <VoiceModeExit />
      {hasBanner && (
        <BannerAd
          locationId={AdvertisingSpaceID.myBanner}
          styles={BANNER}
          onFeedAdClose={() => setHasBanner(false)}
        />
      )}
    </ScrollView>
  );
}

/**
 * Kept outside the component, so each render passes the same object.
 */
const BANNER = { width: s(343), height: s(80), borderRadius: s(12) };

/** The ride-code button of the frame rises over the page's end. */
const RIDE_CODE_RISE = 35;

/**
 * The picture keeps a ratio of 375 to 220 on any width: a screen 750 wide gives it a height of
 * 440.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { gap: s(12), paddingHorizontal: s(16), paddingBottom: RIDE_CODE_RISE + s(16) },
  /** Goes on with the picture's upper edge behind the status bar. */
  sky: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#FADCDD' },
  ground: {
    position: 'absolute',
    left: 0,
    width: screenSize.width,
    height: (screenSize.width / 375) * 220,
  },
});
