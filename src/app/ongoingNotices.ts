import { notifications, type OngoingNotice } from '@/platform/notifications';

/** By their ids, the newest last. */
const running = new Map<string, OngoingNotice>();

/**
 * The notices of what goes on in the background. Android lets the app work there only while it shows
 * one, and has room for one: that of the newest work that still runs.
 */
export const ongoingNotices = {
  /** The work itself starts with its notice. */
  async show(notice: OngoingNotice): Promise<void> {
    running.delete(notice.id);
    running.set(notice.id, notice);
    try {
      await notifications.startService(notice);
    } catch (error) {
      await ongoingNotices.end(notice.id);
      throw error;
    }
  },

  /** What else runs is not disturbed. */
  async end(id: string): Promise<void> {
    if (!running.delete(id)) return;
    const left = [...running.values()].at(-1);
    try {
      await (left ? notifications.keepService(left) : notifications.stopService());
    } catch (error) {
      console.warn('The notice did not go', error);
    }
  },
};
