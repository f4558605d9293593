/*
 * Films the rider's face and replaces itself with the next screen once both files are there.
 * FaceCapture runs the sequence and holds the state; this screen lends it the platform's functions
 * and draws what it publishes. The camera reaches the capture through its ref, so taking the
 * camera off the screen also takes it from the capture.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenFocus } from '@/app/useScreenFocus';
import { useScreenLife } from '@/app/useScreenLife';
import { Announcement } from '@/components/Announcement';
import { Button } from '@/components/Button';
import { toastUtil } from '@/components/overlay/toast';
import { cameraRefused } from '@/components/photos/cameraRefused';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { deleteCapture } from '@/platform/captures';
import { FaceCamera, requestFacePermission } from '@/platform/FaceCamera';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';
import { useCountDown } from '@/utils/useCountDown';

import type { CardsRoutes } from '../../routes';
import { applicantOf } from '../Applicant';
import { LargeButton } from '../LargeButton';
import { large } from '../largeType';

import { FaceCapture, SECONDS } from './FaceCapture';
import { FaceFrame, shortButton } from './FaceFrame';

/** Films the rider nodding. */
export function ElderlyCardPage({ route }: ScreenProps<CardsRoutes['ElderlyCardPage']>) {
  const screen = useScreenLife();
  const capture = useCloseable(
    () =>
      new FaceCapture({
        requestPermission: requestFacePermission,
        onRefused: () => void screen.ask(cameraRefused),
        onFailed: () => toastUtil.message('录制失败，请重试'),
        deleteFile: deleteCapture,
        onFiles(files) {
          // applicantOf returns only its own fields, so the files have to be added after it.
          const params = { ...applicantOf(route.params), ...files };
          // Replaces this screen, so that going back from the next one doesn't lead to the camera
          // again.
          routerHelper.replace({ name: 'ElderlyCardInfoPage', params });
        },
      }),
  );
  const { mayFilm, isCapturing } = useObserved(capture);
  // React calls this with the camera on mounting and with null on unmounting. It has to stay the
  // same function between renders: a new one would detach the camera, which ends a running
  // capture.
  const { attach } = capture;
  const borderColor = useBorderColour(isCapturing);
  // When another screen covers this one the camera is unmounted, and a running capture stops with
  // it.
  const isOnTop = useScreenFocus();

  // Asked on opening, because the camera is drawn only after mayFilm turns true. After a refusal,
  // the start button asks again.
  useEffect(() => void capture.askPermission(), [capture]);

  return (
    <FaceFrame
      ground={colors.background}
      band={isCapturing && <Countdown />}
      picture={mayFilm && isOnTop && <FaceCamera ref={attach} />}
      borderColor={borderColor}
    >
      <LargeButton
        title={isCapturing ? '正在录制中' : '开始录制'}
        disabled={isCapturing}
        onPress={() => void capture.start()}
        containerStyle={shortButton}
      />
      <Button
        role="link"
        label="如何录制"
        disabled={isCapturing}
        onPress={() => routerHelper.navigate('HowRecordPage')}
        style={[large.link, styles.help]}
        textStyle={[large.linkText, isCapturing && styles.inert]}
      />
    </FaceFrame>
  );
}

const RED = 'rgba(199, 0, 10, 1)';
const GREEN = 'rgba(0, 128, 0, 1)';

/** Turns from red to green and back while a capture runs. */
function useBorderColour(isCapturing: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isCapturing) return;
    // Lasts SECONDS, as long as the countdown, at an even pace, so green falls on half time.
    const pace = { duration: SECONDS * 1000, easing: Easing.linear, useNativeDriver: false };
    Animated.timing(progress, { toValue: 1, ...pace }).start();
    // Setting the value also stops the animation, so a capture that ends early leaves the border
    // red and the next one starts from 0.
    return () => progress.setValue(0);
  }, [isCapturing, progress]);
  // At 0.25 the colour is halfway from red to green, and at 0.75 halfway back.
  return progress.interpolate<string>({ inputRange: [0, 0.5, 1], outputRange: [RED, GREEN, RED] });
}

function Countdown() {
  // Before the count has begun there is no `left`, and the full number of seconds is shown.
  const { left = SECONDS, startCountDown } = useCountDown('faceCapture', SECONDS);
  const begin = useEffectEvent(startCountDown);
  // The countdown is mounted only while a capture runs, so mounting is what starts it. The effect
  // event lets the dependency list stay empty without calling an outdated function.
  useEffect(() => begin(), []);
  return (
    <>
      <Text style={styles.digit}>{left}</Text>
      <Announcement text={left > 0 ? '正在录制中，请持续点头' : '录制结束'} />
    </>
  );
}

const styles = StyleSheet.create({
  digit: { fontSize: s(50), fontWeight: 'bold', color: colors.primary },
  help: { marginTop: s(8) },
  inert: { color: colors.placeholder },
});
