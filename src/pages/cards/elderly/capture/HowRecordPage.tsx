import { StyleSheet, View } from 'react-native';

import { successOf } from '@/api/endpoint';
import { getVideoUrl } from '@/api/tickets';
import { routerHelper } from '@/app/navigation/routerHelper';
import { HtmlPage } from '@/components/html/HtmlPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { colors } from '@/components/theme';

import { LargeButton } from '../LargeButton';

import { FaceFrame, shortButton } from './FaceFrame';
import { videoPage } from './videoPage';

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
  return (
    <FaceFrame ground={colors.surface} picture={video}>
      <LargeButton title="返回" onPress={routerHelper.goBack} containerStyle={shortButton} />
    </FaceFrame>
  );
}

const styles = StyleSheet.create({ video: { flex: 1, justifyContent: 'center' } });
