/*
 * Holds the museum's dialogs: a piece that was dug, a prize that was taken, a piece's description
 * and a synthesis video. The first three are drawn from a mission record and leave every action to
 * their callers. The video covers the whole screen and keeps one piece of state, whether it has
 * loaded, to decide when its loading cover goes away.
 */
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { picturesOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { CampaignDialog, DialogText, DialogTitle } from '../../kit/dialogs/CampaignDialog';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { PrizeBlock } from '../../kit/missions/PrizeBlock';
import { texts } from '../../kit/looks/texts';
import { VideoView } from '../video/VideoView';

import { PuzzleFrame } from './StepsSection';

/**
 * Names, pictures, prizes and the description can be missing from a piece, so the dialogs read
 * them with fallbacks or pass undefined on.
 */
interface Props {
  piece: Mission;
  onClose: () => void;
}

/** A piece has been dug. */
export function TreasureModal({ piece, onClose, onReceive }: Props & { onReceive: () => void }) {
  // Just the first prize is shown, even if the piece has more. Without one, the prize block gets
  // neither picture nor name.
  const prize = piece.missionPrizes?.[0];
  return (
    <CampaignDialog
      label={`您挖到了${piece.missionName ?? ''}`}
      onClose={onClose}
      closeButton={null}
    >
      <DialogTitle>您挖到了</DialogTitle>
      <PuzzleFrame picture={picturesOf(piece)[0]} />
      <DialogText>{piece.missionName}</DialogText>
      <DialogText small>·恭喜获得·</DialogText>
      <View style={styles.wide}>
        <PrizeBlock picture={prize?.imgUrl} name={prize?.prizeName} />
      </View>
      <CampaignPill label="立即领取" size="large" onPress={onReceive} />
    </CampaignDialog>
  );
}

/** A piece's prize has been taken. */
export function SuccessModal({ piece, onClose }: Props) {
  const prize = piece.missionPrizes?.[0];
  return (
    <CampaignDialog label="领取成功" onClose={onClose} closeButton={null}>
      <DialogTitle>领取成功</DialogTitle>
      <SquarePicture picture={prize?.imgUrl} size={s(96)} />
      <DialogText>{prize?.prizeName}</DialogText>
    </CampaignDialog>
  );
}

/** What there is to know about a piece. */
export const RulesModal = ({ piece, onClose }: Props) => (
  <CampaignDialog label={piece.missionName ?? '文物'} onClose={onClose} closeButton={null}>
    <PuzzleFrame picture={picturesOf(piece)[0]} />
    <DialogTitle>{piece.missionName}</DialogTitle>
    <WebViewHtmlView content={piece.reachDesc ?? ''} maxHeight={s(220)} />
  </CampaignDialog>
);

/** The video of a synthesis, over the whole screen. */
export function VideoModal({ videoUrl, onClose }: { videoUrl: string; onClose: () => void }) {
  // Goes to true once and isn't reset, so a different address given to the same mounted modal
  // wouldn't bring the cover back.
  const [hasLoaded, setHasLoaded] = useState(false);
  // The cover lies over the video and doesn't replace it: the video has to be mounted to load and
  // report onLoad, and without that report the cover would stay. The system's close request and
  // the video's own leaving both end in onClose. The status bar is hidden only while this is
  // mounted.
  return (
    <Overlay label="合成视频" onRequestClose={onClose}>
      <StatusBar hidden />
      <View style={[texts.fill, styles.black]}>
        <VideoView
          address={videoUrl}
          manner="playOnce"
          onLoad={() => setHasLoaded(true)}
          onLeave={onClose}
        />
        {!hasLoaded && (
          <View style={[StyleSheet.absoluteFill, styles.black, texts.middleRow]}>
            <Text style={styles.loading}>加载中...</Text>
          </View>
        )}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  black: { backgroundColor: '#000000' },
  loading: { fontSize: s(16), color: colors.surface },
});
