import { useEffect } from 'react';

import { successOf } from '@/api/endpoint';
import { getVideoUrl } from '@/api/tickets';
import { routerHelper } from '@/app/navigation/routerHelper';
import { HtmlPage } from '@/components/html/HtmlPage';
import { colors } from '@/components/theme';
import { useLoaded } from '@/utils/useLoaded';

import { LargeButton } from '../LargeButton';

import { FaceFrame, shortButton } from './FaceFrame';
import { videoPage } from './videoPage';

const loadAddress = async () => (await successOf(getVideoUrl()))?.data?.videoUrl;

/** Shows how to nod into the camera. */
export function HowRecordPage() {
  const [videoUrl, load] = useLoaded(loadAddress, '');
  useEffect(load, [load]);
  const video = !!videoUrl && (
    <HtmlPage html={videoPage(videoUrl)} title="如何录制" playsVideo onMessage={() => {}} />
  );
  return (
    <FaceFrame ground={colors.surface} picture={video}>
      <LargeButton title="返回" onPress={routerHelper.goBack} containerStyle={shortButton} />
    </FaceFrame>
  );
}
