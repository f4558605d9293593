import { notifications } from '@/platform/notifications';

import { eventBus } from '../eventBus';
import { store } from '../store';

import { bookReminder } from './bookReminder';
import { giveUpReminder } from './giveUpReminder';
import { reminderServiceTask } from './reminderServiceTask';
import { restartForegroundService } from './restartForegroundService';
import { takeNoticeAway } from './startArrivalReminder';

/** An earlier run's timer and prompt ended with it, whatever the store says. */
async function forgetLastRun(): Promise<void> {
  await store.save('setWarning', '');
  await store.save('warningIntervaKey', '');
  await store.save('modalOpen', 0);
}

export async function startReminder(): Promise<void> {
  await forgetLastRun();
  notifications.register(reminderServiceTask);
  eventBus.addListener('setWarning', (request) => void bookReminder(request).catch(giveUpReminder));
  eventBus.addListener('unWarning', () => void takeNoticeAway());
  void restartForegroundService();
}
