/*
 * Checks that one camera view can switch from filming to photographing and back on Android. The
 * mocked library binds a view to its mode after a delay, and a view that unmounts clears whatever
 * is bound. So the photo step succeeds only if `FaceCamera` keeps its view, changes the mode and
 * waits for the camera to be ready again.
 */
import { act, render } from '@testing-library/react-native';
import type { CameraViewProps } from 'expo-camera';
import { createRef } from 'react';

import { FaceCamera, type FaceCameraHandle } from './FaceCamera';

jest.mock('./os', () => ({ OS: 'android' }));

/** As the library does on Android: a view that goes unbinds the cameras of all others, too. */
jest.mock('expo-camera', () => {
  const { Component } = jest.requireActual<typeof import('react')>('react');
  let bound: { view: unknown; mode?: string } | undefined;
  class CameraView extends Component<CameraViewProps> {
    componentDidMount() {
      this.bind();
    }
    componentDidUpdate({ mode }: CameraViewProps) {
      if (mode !== this.props.mode) this.bind();
    }
    componentWillUnmount() {
      // Clears the binding whoever holds it. A replacement view would bind at 20 ms, lose that at
      // 50 ms and fail the check in `use` at 100 ms or later.
      setTimeout(() => (bound = undefined), 50);
    }
    bind() {
      setTimeout(() => {
        bound = { view: this, mode: this.props.mode };
        this.props.onCameraReady?.();
      }, 20);
    }
    async use(mode: string, uri: string) {
      await new Promise((resolve) => setTimeout(resolve, 100));
      if (bound?.view !== this || bound.mode !== mode) throw new Error('Not bound to a camera');
      return { uri };
    }
    recordAsync = () => this.use('video', 'film');
    takePictureAsync = () => this.use('picture', 'photo');
    render() {
      return null;
    }
  }
  return { CameraView };
});

test('takes a photo after the film, and films again after the photo', async () => {
  jest.useFakeTimers();
  const camera = createRef<FaceCameraHandle>();
  render(<FaceCamera ref={camera} />);
  const delivered: unknown[] = [];
  // Takes results and errors alike, so a failed step shows up in the final comparison.
  const take = (outcome: unknown) => void delivered.push(outcome);
  const run = async (work: (camera: FaceCameraHandle) => Promise<unknown>) => {
    await act(async () => void work(camera.current!).then(take, take));
    // Long enough for one rebind (20 ms) and one recording or photo (100 ms).
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  const film = { maxDuration: 4, maxFileSize: 1 };
  await run(({ record }) => record(film));
  await run(({ takePicture }) => takePicture(0.25));
  await run(({ record }) => record(film));
  expect(delivered).toEqual(['film', 'photo', 'film']);
});
