import { androidNotifications } from './androidNotifications';
import { iosNotifications } from './iosNotifications';
import { OS } from './os';

export interface NoticeChannel {
  id: string;
  /** As the phone's settings list it. */
  name: string;
  /** Milliseconds of pause and vibration in turn. */
  vibrationPattern: number[];
  sound: string;
}

export interface Notice {
  /** A notice takes the place of an earlier one of the same id. */
  id?: string;
  title: string;
  body: string;
  /** How many stops it speaks of; only an iPhone asks. */
  count: string;
  channel: NoticeChannel;
  data?: Record<string, string>;
  /**
   * The notice stays until the service is stopped, and the service's task runs with it. While one
   * runs, the phone starts no other.
   */
  asForegroundService?: boolean;
}

export type ServiceTask = (notice: Pick<Notice, 'data'>) => void;

export interface Notifications {
  /** Comes once, before any notice. */
  register(task: ServiceTask): void;
  /** A service runs without the rider's leave too, only unseen: this never fails. */
  requestPermission(): Promise<void>;
  show(notice: Notice): Promise<void>;
  stopService(): Promise<void>;
  openSettings(): Promise<void>;
}

/** Notices that the phone itself shows, whether the app is in front or not. */
export const notifications: Notifications = OS === 'ios' ? iosNotifications : androidNotifications;
