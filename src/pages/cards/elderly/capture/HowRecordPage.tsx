/*
 * Fetches the address of an example video and plays it inside the round frame, with a button that
 * goes back. The address goes from the request into a small HTML page, which plays it muted and
 * looping. Waiting for the address is left to Loaded inside the circle, so the frame and its
 * button don't depend on the request.
 */
import { StyleSheet, View } from 'react-native';

import { successOf } from '@/api/answers';
import { getVideoUrl } from '@/api/tickets';
import { routerHelper } from '@/app/navigation/routerHelper';
import { HtmlPage } from '@/components/html/HtmlPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { colors } from '@/components/theme';
import { markup } from '@/utils/markup';

import { LargeButton } from '../LargeButton';

import { FaceFrame, shortButton } from './FaceFrame';

/** A page that is nothing but a silent video, over and over. */
const videoPage = (videoUrl: string): string =>
  markup`<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<title>如何录制</title>
<style>
html, body { height: 100%; margin: 0; background: #fff; }
video { display: block; width: 100%; height: 100%; object-fit: cover; }
video::-webkit-media-controls { display: none !important; }
video::-moz-media-controls { display: none !important; }
</style>
</head>
<body>
<video src="${videoUrl}" loop autoplay muted preload="auto" playsinline webkit-playsinline controlslist="nodownload nofullscreen noplaybackrate"></video>
</body>
</html>`.html;

/**
 * A falsy answer is passed on as it is, while a success without an address becomes '', so the two
 * stay apart. For '' the page leaves the circle without a video.
 */
async function loadAddress(): Promise<string | undefined> {
  const answer = await successOf(getVideoUrl());
  return answer && (answer.data?.videoUrl ?? '');
}

/** Shows how to nod into the camera. */
export function HowRecordPage() {
  const address = useLoad(loadAddress);
  const video = (
    <View style={styles.video}>
      <Loaded of={address} small>
        {(videoUrl) =>
          !!videoUrl && (
            <HtmlPage html={videoPage(videoUrl)} title="如何录制" playsVideo onMessage={() => {}} />
          )
        }
      </Loaded>
    </View>
  );
  // No borderColor is passed, so the ring keeps the frame's default.
  return (
    <FaceFrame ground={colors.surface} picture={video}>
      <LargeButton title="返回" onPress={routerHelper.goBack} containerStyle={shortButton} />
    </FaceFrame>
  );
}

const styles = StyleSheet.create({ video: { flex: 1, justifyContent: 'center' } });
