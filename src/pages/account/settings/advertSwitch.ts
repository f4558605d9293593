import { closeUserAdvert, queryCloseUserAdvert } from '@/api/adverts';
import { successOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';

const ON = 0;
const OFF = 1;

/** Whether the rider lets adverts be shown. Without the server's word the phone's copy counts. */
export async function queryAdvertStatus(): Promise<boolean> {
  const state = (await successOf(queryCloseUserAdvert()))?.data;
  if (!state) return (await store.get('splashAdEnabled')) ?? true;
  const on = state.status === ON;
  await store.save('splashAdEnabled', on);
  return on;
}

/** Tells the server, then every advert on view. Fails with a message for the rider. */
export async function updateAdvertStatus(on: boolean): Promise<boolean> {
  const { code, message } = await closeUserAdvert({ status: on ? ON : OFF });
  if (code !== SUCCESS) throw new Error(message ?? '');
  await store.save('splashAdEnabled', on);
  const status = await queryAdvertStatus();
  eventBus.emit('refreshAdvert');
  return status;
}
