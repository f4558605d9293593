/*
 * Provides two dialogs for a prize: one shows the prize just taken, the other the code for
 * collecting a gift. Both sit in a PrizeFrame and call the same closeFun from the frame and from
 * their button. Neither keeps a flag for being open, so the caller shows and hides them by
 * mounting and unmounting.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { OfflineTakeCode, Prize } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { BannerAd } from '@/components/adverts/BannerAd';
import { PrizeFrame } from '@/components/PrizeFrame';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { PickUpContent } from '@/missions/PickUpContent';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import { PictureBox } from '../shared/PictureBox';

/**
 * Generic so that both dialogs take the same two props and differ just in the data: a Prize for
 * one, an OfflineTakeCode for the other.
 */
interface Props<Data> {
  infoData: Data;
  /**
   * Has to make the caller unmount the dialog, which does not hide itself.
   */
  closeFun: () => void;
}

/**
 * The width is what the box leaves inside: 300 less a padding of 16 on each side is 268, the same
 * as the scrolled content.
 */
const BANNER = { width: s(268), height: s(60), borderRadius: s(8) };

/**
 * Names the frame for both dialogs. Without a prize name just the greeting is left, instead of the
 * word "undefined".
 */
const labelOf = ({ prizeName }: Prize | OfflineTakeCode) => `恭喜获得${prizeName ?? ''}`;

/** What the rider has just taken. Mount both dialogs only while they are to show. */
export const PrizeRewardDialog = ({ infoData, closeFun }: Props<Prize>) => (
  <PrizeFrame label={labelOf(infoData)} onClose={closeFun}>
    <PictureBox source={imgs.doubleBus.reward_bg} style={[styles.box, styles.reward]}>
      <RemoteImage source={infoData.imgUrl} style={styles.prize} contentFit="contain" />
      <Text style={styles.name}>{infoData.prizeName}</Text>
      <UIButton title="好的" onPress={closeFun} containerStyle={styles.button} />
    </PictureBox>
  </PrizeFrame>
);

/** The code for which a gift is handed over. */
export function PickupCodeDialog({ infoData, closeFun }: Props<OfflineTakeCode>) {
  // Once the advert is closed it stays away while this dialog is mounted. The next dialog is a new
  // mount and starts with the banner again.
  const [hasBanner, setHasBanner] = useState(true);
  // Title and button stand outside the ScrollView, so they stay in view while a long note scrolls.
  // `flexShrink` on the box lets it give way when the content is taller than the room.
  return (
    <PrizeFrame label={labelOf(infoData)} onClose={closeFun}>
      <View style={[styles.box, styles.pickUp]}>
        <Text style={styles.title} role="heading">
          恭喜获得
        </Text>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.name}>{infoData.prizeName}</Text>
          <PickUpContent code={infoData}>
            {!!infoData.prizeNotes && <Text style={styles.notes}>{infoData.prizeNotes}</Text>}
          </PickUpContent>
          {hasBanner && (
            <BannerAd
              locationId={AdvertisingSpaceID.clockBanner}
              styles={BANNER}
              onFeedAdClose={() => setHasBanner(false)}
            />
          )}
        </ScrollView>
        <UIButton title="好的" onPress={closeFun} containerStyle={styles.button} />
      </View>
    </PrizeFrame>
  );
}

/**
 * `box` is shared by both dialogs. In `reward` the top padding of 96 overrides its 16, and the
 * content is pushed to the bottom over the background picture.
 */
const styles = StyleSheet.create({
  box: { width: s(300), flexShrink: 1, alignItems: 'center', gap: s(10), padding: s(16) },
  reward: { minHeight: s(340), justifyContent: 'flex-end', paddingTop: s(96) },
  prize: { width: s(220), height: s(136) },
  pickUp: { borderRadius: s(16), backgroundColor: colors.surface },
  content: { width: s(268), alignItems: 'center', gap: s(6) },
  title: { fontSize: s(22), fontWeight: 'bold', color: colors.primary },
  name: { fontSize: s(16), fontWeight: 'bold', textAlign: 'center' },
  notes: { fontSize: s(13), textAlign: 'center' },
  button: { width: s(220), height: s(44) },
});
