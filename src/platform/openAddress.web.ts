import { refusesAddress } from './refusesAddress';
import { noticeStrip } from './standIn/noticeStrip';
import { callPhone } from './standIn/phone';

/** Pages open in a new tab. What only a phone can open is noted. */
export async function openAddress(address: string): Promise<boolean> {
  if (refusesAddress(address)) return false;
  try {
    await callPhone('App', 'openAddress', [address]);
  } catch {
    return false;
  }
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else noticeStrip.show({ id: 'address', body: `手机打开了 ${address}` });
  return true;
}
