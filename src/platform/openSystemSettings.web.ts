import { noticeStrip } from './standIn/noticeStrip';
import { callPhone } from './standIn/phone';

export async function openSystemSettings(): Promise<void> {
  await callPhone('App', 'openSettings');
  noticeStrip.show({ id: 'settings', body: '手机打开了本应用的系统设置' });
}
