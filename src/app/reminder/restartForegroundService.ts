import { notifications } from '@/platform/notifications';

/** Takes the ongoing notice away. The service can only start anew once the last one has stopped. */
export async function restartForegroundService(): Promise<void> {
  try {
    await notifications.stopService();
  } catch (error) {
    console.warn('The foreground service did not stop', error);
  }
}
