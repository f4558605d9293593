/*
 * Shows the notification's text in the notice strip and answers nothing to the caller.
 */
import { noticeStrip } from './noticeStrip';

export const LocalNotificationManager = {
  pushNotification: (body: string) => void noticeStrip.show({ body }),
};
