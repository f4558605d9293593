import type { FaceCameraHandle } from '@/platform/FaceCamera';
import { Observed } from '@/utils/Observed';

import type { FaceFiles } from '../Applicant';

export const SECONDS = 4;
const VIDEO = { maxDuration: SECONDS, maxFileSize: 2 * 1024 * 1024 };
const PHOTO_QUALITY = 0.25;

/** A camera that never answers has failed, too. */
const PATIENCE_MS = 15_000;

interface State {
  mayFilm: boolean;
  isCapturing: boolean;
}

export interface CaptureHost {
  requestPermission(): Promise<boolean>;
  onRefused(): void;
  onFailed(): void;
  onFiles(files: FaceFiles): void;
  /** A film or photo that nobody will send. */
  deleteFile(uri: string): void;
}

/** A short video of the rider's face, and a photo right after it. */
export class FaceCapture extends Observed<State> {
  private camera: FaceCameraHandle | null = null;
  private limit?: ReturnType<typeof setTimeout>;
  /** The attempt that runs. Any other one's files don't count. */
  private attempt?: object;
  private isClosed = false;

  constructor(private readonly host: CaptureHost) {
    super({ mayFilm: false, isCapturing: false });
  }

  /** The preview goes when the screen is no longer on top, and takes a running capture with it. */
  attach = (camera: FaceCameraHandle | null): void => {
    if (!camera && this.attempt) this.abandon();
    this.camera = camera;
  };

  async askPermission(): Promise<void> {
    const mayFilm = await this.host.requestPermission().catch(() => false);
    if (this.isClosed) return;
    this.set({ mayFilm });
    if (!mayFilm) this.host.onRefused();
  }

  /** Without a preview it only asks for the camera: the rider has yet to find the frame. */
  async start(): Promise<void> {
    const { camera } = this;
    if (this.current().isCapturing) return;
    if (!camera) return this.askPermission();

    const attempt = (this.attempt = {});
    const isCurrent = () => this.attempt === attempt;
    this.set({ isCapturing: true });
    this.limit = setTimeout(() => this.fail(), PATIENCE_MS);
    const mp4Url = await camera.record(VIDEO).catch(() => undefined);
    const photoUrl =
      isCurrent() && mp4Url && (await camera.takePicture(PHOTO_QUALITY).catch(() => undefined));
    if (isCurrent() && mp4Url && photoUrl) {
      this.end();
      return this.host.onFiles({ mp4Url, photoUrl });
    }
    for (const uri of [mp4Url, photoUrl]) if (uri) this.host.deleteFile(uri);
    if (isCurrent()) this.fail();
  }

  close(): void {
    this.isClosed = true;
    this.attach(null);
  }

  private fail(): void {
    this.abandon();
    this.host.onFailed();
  }

  private abandon(): void {
    this.camera?.stopRecording();
    this.end();
    this.set({ isCapturing: false });
  }

  private end(): void {
    clearTimeout(this.limit);
    this.attempt = undefined;
  }
}
