/*
 * Supplies building blocks for a page about the pass: the pass with its offer, a panel under a
 * ribbon, and the prize from the lottery. PassBlock hands `offer` to Loaded, whose value decides
 * between buying the pass and showing it. GroupPrize draws the first prize of the group status and
 * passes that same status on to ActionButton, so that the action finds the prize the rider sees.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import type { UserGroupStatus } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/loaded/Loaded';
import type { Loadable } from '@/components/loaded/useLoad';
import { Mark } from '@/components/Mark';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { PrizeType } from '@/missions/codes';
import { settingsOf, type Group } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { PictureBox } from '../shared/PictureBox';

import { ActionButton } from './ActionButton';
import { groupPrizeButton } from './missionButtons';
import type { Act } from './useMissionActions';

const showPasses = () => routerHelper.navigate('PurchasedTicketPage');

interface PassProps {
  group: Group;
  /** Whether the pass can be bought. */
  offer: Loadable<boolean>;
  /**
   * Runs from the buying button alone; the button for a pass that is already bought navigates by
   * itself.
   */
  onBuy: () => void;
}

/** The offer, or the way to the pass that has been bought. */
export function PassBlock({ group, offer, onBuy }: PassProps) {
  const { base_bj, title_bj, bus_bj, qgm_btn, ygm_btn } = imgs.doubleBus;
  // Takes the part of the title before the first comma: 'a,b' gives 'a'. A missing title becomes
  // '', and splitting that gives [''], so the heading is empty and is not drawn, though its box
  // remains.
  const [heading] = String(settingsOf<{ title: string }>(group).title ?? '').split(',');
  // `buy` and `show` have the same shape, so that either can be spread into the one Icon and the
  // button keeps its place and size.
  const buy = { source: qgm_btn, label: '购买畅行包', onPress: onBuy };
  const show = { source: ygm_btn, label: '查看畅行包', onPress: showPasses };
  return (
    <PictureBox source={base_bj} style={styles.pass}>
      <PictureBox source={title_bj} style={styles.headingBox}>
        {!!heading && (
          <Text style={styles.heading} role="heading">
            {heading}
          </Text>
        )}
      </PictureBox>
      <Mark source={bus_bj} width={s(300)} height={s(110)} />
      <View style={styles.offer}>
        <Loaded of={offer} small>
          {(mayBuy) => <Icon {...(mayBuy ? buy : show)} width={s(174)} height={s(63)} />}
        </Loaded>
      </View>
    </PictureBox>
  );
}

interface PanelProps {
  /** What its picture says. */
  title: string;
  /**
   * The words are part of this image, so it must be changed together with `title`, which is not
   * drawn but read out.
   */
  picture: ImageRequireSource;
  children: ReactNode;
}

/**
 * The view around the picture carries the label and the heading role, as the words in an image
 * cannot be read out. The ribbon straddles the panel's top edge: a padding of 12 and a margin of
 * -28 put it 16 above the edge, within the panel's top margin of 34.
 */
export const RibbonPanel = ({ title, picture, children }: PanelProps) => (
  <View style={styles.panel}>
    <View role="heading" aria-label={title} accessible style={styles.ribbon}>
      <Mark source={picture} width={s(180)} height={s(36)} />
    </View>
    {children}
  </View>
);

/** What the lottery has brought. A chance that is still to be drawn is no prize yet. */
export function GroupPrize({ status, act }: { status: UserGroupStatus; act: Act }) {
  // The actions pickUp and openPrizePage also read index 0. Showing another prize here would part
  // the picture from what its button does.
  const prize = status.prizeVoList?.[0];
  // A prize that passes this test is drawn even if groupPrizeButton finds no button for it, as
  // with a page prize that has been collected.
  if (!prize || sameCode(prize.prizeType, PrizeType.lottery)) return null;
  return (
    <PictureBox source={imgs.doubleBus.myPrize_bj} style={styles.prize}>
      <RemoteImage source={prize.imgUrl} style={styles.prizePicture} />
      <Text style={styles.prizeName}>{prize.prizeName}</Text>
      <ActionButton
        button={groupPrizeButton(prize)}
        of={prize.prizeName}
        entry={status}
        act={act}
      />
    </PictureBox>
  );
}

const styles = StyleSheet.create({
  pass: { width: s(345), alignItems: 'center', gap: s(4), paddingTop: s(16), paddingBottom: s(8) },
  offer: { minHeight: s(79), justifyContent: 'center' },
  headingBox: { width: s(260), minHeight: s(36), alignItems: 'center', justifyContent: 'center' },
  heading: { fontSize: s(18), fontWeight: 'bold', textAlign: 'center', color: '#8a3b00' },
  panel: {
    width: s(345),
    gap: s(10),
    marginTop: s(34),
    padding: s(12),
    borderRadius: s(16),
    backgroundColor: '#fff6e9',
  },
  ribbon: { alignSelf: 'center', marginTop: -s(28) },
  prize: {
    width: s(345),
    minHeight: s(120),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    marginTop: s(16),
    paddingTop: s(30),
    paddingHorizontal: s(18),
  },
  prizePicture: { width: s(60), height: s(60), borderRadius: s(8) },
  prizeName: { flex: 1, fontSize: s(16), fontWeight: 'bold' },
});
