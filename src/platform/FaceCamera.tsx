import { Camera, CameraView, type CameraMode } from 'expo-camera';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { OS } from './os';

export interface RecordingLimits {
  /** Seconds */
  maxDuration: number;
  /** Bytes */
  maxFileSize: number;
}

/** Files come as their addresses on the phone. */
export interface FaceCameraHandle {
  /** With sound. It ends at the first of its limits, or with the preview. */
  record(limits: RecordingLimits): Promise<string | undefined>;
  stopRecording(): void;
  /** Not while it records. `quality` from 0 to 1. */
  takePicture(quality: number): Promise<string | undefined>;
}

export interface FaceCameraProps {
  ref: Ref<FaceCameraHandle>;
}

/** At the phone's own rate four seconds of video would not fit into 2 MiB. */
const BITS_A_SECOND = 3_500_000;

export async function requestFacePermission(): Promise<boolean> {
  if (!(await Camera.requestCameraPermissionsAsync()).granted) return false;
  return (await Camera.requestMicrophonePermissionsAsync()).granted;
}

/** The start of the camera in one mode: it can do nothing before that. */
function starting(mode: CameraMode) {
  let onReady = () => {};
  const ready = new Promise<void>((resolve) => (onReady = resolve));
  return { mode, ready, onReady };
}

/** The front camera's preview, filling its parent. It needs `requestFacePermission` first. */
export function FaceCamera({ ref }: FaceCameraProps) {
  const view = useRef<CameraView>(null);
  const [start, setStart] = useState(() => starting('video'));
  const newest = useRef(start);

  useImperativeHandle(ref, () => {
    /**
     * Android binds either the recorder or the shutter; an iPhone has both. One view does it all:
     * when a second one takes its place, the first switches the phone's cameras off as it goes.
     */
    async function cameraFor(mode: CameraMode) {
      if (OS === 'android' && mode !== newest.current.mode) {
        newest.current = starting(mode);
        setStart(newest.current);
      }
      await newest.current.ready;
      return view.current;
    }
    return {
      // An iPhone keeps to the rate only with a codec named.
      record: async (limits) =>
        (await (await cameraFor('video'))?.recordAsync({ ...limits, codec: 'avc1' }))?.uri,
      stopRecording: () => view.current?.stopRecording(),
      takePicture: async (quality) =>
        (await (await cameraFor('picture'))?.takePictureAsync({ quality }))?.uri,
    };
  }, []);

  return (
    <CameraView
      ref={view}
      mode={start.mode}
      facing="front"
      videoQuality="720p"
      videoBitrate={BITS_A_SECOND}
      onCameraReady={start.onReady}
      style={StyleSheet.absoluteFill}
    />
  );
}
