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
  title: string;
  body: string;
  /** How many stops it speaks of; only an iPhone asks. */
  count: string;
  channel: NoticeChannel;
}

/** Stays until the service is stopped. */
export interface OngoingNotice extends Notice {
  id: string;
  data: Record<string, string>;
}

export type ServiceTask = (notice: { data?: Record<string, string> }) => void;

export interface Notifications {
  /** Comes once, before any notice. */
  register(task: ServiceTask): void;
  /** A service runs without the rider's leave too, only unseen: this never fails. */
  requestPermission(): Promise<void>;
  show(notice: Notice): Promise<void>;
  /**
   * Runs the task with the notice's data, in the background too. There is one service: one that runs
   * goes on with the new notice, since from the background the phone would start no other.
   */
  startService(notice: OngoingNotice): Promise<void>;
  /** Puts this notice in the place of the running service's, and starts nothing. */
  keepService(notice: OngoingNotice): Promise<void>;
  stopService(): Promise<void>;
  openSettings(): Promise<void>;
}

/** Notices that the phone itself shows, whether the app is in front or not. */
export const notifications: Notifications = OS === 'ios' ? iosNotifications : androidNotifications;
