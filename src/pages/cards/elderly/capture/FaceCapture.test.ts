/*
 * Runs FaceCapture against a made-up host and camera on fake timers, so long waits take no real
 * time. The cases cover a whole run, a step that fails or answers late, an interruption, and a
 * refused permission. One rule runs through them: a file that is not handed to onFiles gets
 * deleted.
 */
import { FaceCapture } from './FaceCapture';

/**
 * An Error rejects; anything else resolves, undefined included, which stands for a step that ended
 * without a file.
 */
const after = <T>(ms: number, outcome: T | Error) =>
  new Promise<T>((resolve, reject) => {
    setTimeout(() => (outcome instanceof Error ? reject(outcome) : resolve(outcome)), ms);
  });

/**
 * By default all goes well: permission is granted, the video takes 4000 ms and the photo 100 ms. A
 * case then changes just the step it is about.
 */
function setUp() {
  const host = {
    requestPermission: jest.fn(async () => true),
    onRefused: jest.fn(),
    onFailed: jest.fn(),
    onFiles: jest.fn(),
    deleteFile: jest.fn(),
  };
  const camera = {
    record: jest.fn(() => after<string | undefined>(4000, 'video')),
    takePicture: jest.fn(() => after<string | undefined>(100, 'photo')),
    stopRecording: jest.fn(),
  };
  const capture = new FaceCapture(host);
  capture.attach(camera);
  return { host, camera, capture };
}

beforeEach(() => jest.useFakeTimers());

it('hands both files over once, however often it is started', async () => {
  const { host, camera, capture } = setUp();
  void capture.start();
  void capture.start();
  // One millisecond before the video ends, to show that the photo waits for it.
  await jest.advanceTimersByTimeAsync(3999);
  expect(camera.takePicture).not.toHaveBeenCalled();
  await jest.runAllTimersAsync();
  // A single recording, although start was called twice. The size limit is 2 × 1024 × 1024 bytes.
  expect(camera.record.mock.calls).toEqual([[{ maxDuration: 4, maxFileSize: 2_097_152 }]]);
  expect(camera.takePicture.mock.calls).toEqual([[0.25]]);
  expect(host.onFiles.mock.calls).toEqual([[{ mp4Url: 'video', photoUrl: 'photo' }]]);
  expect(host.onFailed).not.toHaveBeenCalled();
  expect(host.deleteFile).not.toHaveBeenCalled();
});

// The last column lists the files to be deleted. When the photo fails, the finished video goes
// too, since one file is of no use alone; a file that arrives after the capture has given up is
// deleted on arrival.
it.each([
  ['record', 10, new Error('busy'), []],
  ['record', 10, undefined, []],
  ['record', 60_000, 'late video', ['late video']],
  ['takePicture', 10, new Error('busy'), ['video']],
  ['takePicture', 60_000, 'late photo', ['video', 'late photo']],
] as const)('can begin anew when %s ends after %d ms with %s', async (...attempt) => {
  const [step, ms, outcome, leftOver] = attempt;
  const { host, camera, capture } = setUp();
  camera[step].mockImplementationOnce(() => after<string | undefined>(ms, outcome));
  void capture.start();
  // By now the steps of 60,000 ms must have been given up, without waiting for their answer.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(host.onFailed).toHaveBeenCalledTimes(1);
  expect(capture.current().isCapturing).toBe(false);

  void capture.start();
  // The second attempt ends at about 19,100 ms and the late file comes at 60,000 or after. It must
  // neither be handed over nor be left on the phone.
  await jest.runAllTimersAsync();
  expect(host.onFiles.mock.calls).toEqual([[{ mp4Url: 'video', photoUrl: 'photo' }]]);
  expect(host.deleteFile.mock.calls.flat()).toEqual(leftOver);
});

it.each<[string, (capture: FaceCapture) => void]>([
  ['the rider leaves', (capture) => capture.close()],
  ['another screen comes on top', (capture) => capture.attach(null)],
])('stops the camera when %s, and opens nothing', async (_, interrupt) => {
  const { host, camera, capture } = setUp();
  void capture.start();
  interrupt(capture);
  // Checked before any timer runs: the state clears at once, not when the camera answers.
  expect(capture.current().isCapturing).toBe(false);
  await jest.runAllTimersAsync();
  expect(camera.stopRecording).toHaveBeenCalledTimes(1);
  expect(camera.takePicture).not.toHaveBeenCalled();
  expect(host.onFiles).not.toHaveBeenCalled();
  expect(host.onFailed).not.toHaveBeenCalled();
  // The video still arrives after the stop, and nobody is left to take it.
  expect(host.deleteFile.mock.calls).toEqual([['video']]);
});

it('asks again for a camera that was refused', async () => {
  const { host, capture } = setUp();
  // Without a camera, as on the screen, which draws none until filming is allowed.
  capture.attach(null);
  host.requestPermission.mockResolvedValueOnce(false);
  await capture.askPermission();
  expect(host.onRefused).toHaveBeenCalledTimes(1);
  await capture.start();
  // The second request was granted, but with no camera attached nothing is being filmed.
  expect(capture.current()).toEqual({ mayFilm: true, isCapturing: false });
});
