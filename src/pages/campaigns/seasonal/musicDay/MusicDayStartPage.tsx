/*
 * Leads the user from a cover through three mission pages and then on to the music day page. A
 * page number is the only state: it picks the mission, the kind of content and the video's height,
 * and next raises it by one until the last page. The feed is held outside the keyed page, so it
 * survives each change of page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { RemoteImage } from '@/components/RemoteImage';
import { isNoGroup, picturesOf } from '@/missions/groups';
import { loadGroupAlone } from '@/missions/loadGroup';
import { s } from '@/utils/scaleSize';

import { missionsOf } from '../../kit/groupView';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Panel } from '../../kit/looks/Panel';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { useCampaign } from '../../kit/useCampaign';
import { texts } from '../../kit/looks/texts';
import { themes } from '../themes';
import { VideoView } from '../video/VideoView';

const GROUP = 46;
/**
 * Page numbers are one ahead of mission positions, as the cover takes 0. The last page is fixed at
 * 3, whatever number of missions is loaded.
 */
const Page = { cover: 0, pictures: 1, last: 3 } as const;

/** A cover, then a page for each of three missions: one of pictures and two of a video. */
export function MusicDayStartPage() {
  const feed = useCampaign({ load: () => loadGroupAlone(GROUP), ignoresReturns: true });
  // The type is spelled out because Page.cover has the literal type 0, which would refuse page +
  // 1.
  const [page, setPage] = useState<number>(Page.cover);
  // On the cover the index is -1, which gives undefined and so no mission content; page 1 reads
  // position 0.
  const mission = missionsOf(feed.data)[page - 1];
  const next = () =>
    page === Page.last ? routerHelper.replace({ name: 'MusicDayPage' }) : setPage(page + 1);

  // The key makes React mount a new page at each step, so nothing such as a scroll position or a
  // playing video carries over. The cover gets no feed and so doesn't depend on the load.
  return (
    <CampaignPage
      key={page}
      theme={themes.musicDay}
      scene={imgs.musicDay.dbj}
      feed={page === Page.cover ? undefined : feed}
      isNone={isNoGroup}
    >
      {page === Page.cover && (
        <View style={styles.cover}>
          <SquarePicture picture={imgs.musicDay.start_bj1} size={s(220)} />
          <CampaignPill label="点击为音乐广播庆生" size="large" onPress={next} />
        </View>
      )}
      {mission && (
        <>
          <Panel title={mission.missionName ?? undefined}>
            {page === Page.pictures ? (
              <Pictures mission={mission} />
            ) : (
              <Video mission={mission} height={page === Page.last ? 260 : 190} />
            )}
          </Panel>
          <CampaignPill label="下一页" size="large" onPress={next} />
        </>
      )}
    </CampaignPage>
  );
}

const Pictures = ({ mission }: { mission: Mission }) =>
  picturesOf(mission).map((uri, at) => (
    <RemoteImage key={at} source={{ uri }} style={styles.picture} contentFit="contain" />
  ));

function Video({ mission, height }: { mission: Mission; height: number }) {
  // Only the first of the mission's pictures is used, as the video's address.
  const [address] = picturesOf(mission);
  if (!address) return null;
  return (
    <View style={[styles.video, { height: s(height) }]}>
      <View style={texts.fill}>
        <VideoView address={address} manner="loop" />
      </View>
    </View>
  );
}

/**
 * The video's box hides its overflow so that the rounded corners clip the picture.
 */
const styles = StyleSheet.create({
  cover: { alignItems: 'center', gap: s(28), paddingTop: s(24) },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: s(12) },
  video: { borderRadius: s(12), overflow: 'hidden' },
});
