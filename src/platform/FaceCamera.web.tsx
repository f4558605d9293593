/*
 * Stands in for the front camera in the browser: a still sample face fills the parent, and each
 * operation of the handle goes through `callPhone` with a default answer. The handle needs nothing
 * from the component, so one object at module level serves every mount.
 */
import { useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { pause } from '@/utils/pause';

import type { FaceCameraHandle, FaceCameraProps, RecordingLimits } from './FaceCamera';
import { callPhone } from './standIn/phone';
import { sampleFace } from './standIn/sampleFace';

export const requestFacePermission = (): Promise<boolean> =>
  callPhone('FaceCamera', 'requestPermission', [], true);

/** The opening box of an MP4 file. */
const VIDEO = `data:video/mp4;base64,${btoa('\0\0\0\x14ftypisom\0\0\0\0isom')}`;

/**
 * Takes as long as a real film would: a `maxDuration` of 4 answers after 4000 ms.
 */
const film = ({ maxDuration }: RecordingLimits) => pause(maxDuration * 1000).then(() => VIDEO);

const camera: FaceCameraHandle = {
  record: (limits) => callPhone<string>('FaceCamera', 'record', [limits], film),
  stopRecording: () => void callPhone('FaceCamera', 'stopRecording'),
  takePicture: (quality) => callPhone<string>('FaceCamera', 'takePicture', [quality], sampleFace),
};

export function FaceCamera({ ref }: FaceCameraProps) {
  // Passed as a function, so React calls it for the first render and keeps that address.
  const [uri] = useState(sampleFace);
  useImperativeHandle(ref, () => camera, []);
  return <Image source={{ uri }} style={StyleSheet.absoluteFill} />;
}
