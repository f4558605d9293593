import type { LoginAnswer } from '@/api/account';
import { readAgreementConfirm } from '@/api/universal';
import { clearLastRider } from '@/app/session';
import { store } from '@/app/store';

/** From now on the rider is logged in. The agreements count as read: no login without consent. */
export async function storeSession({ tblUsers, token }: LoginAnswer): Promise<void> {
  await clearLastRider(tblUsers.id);
  await store.save('userId', tblUsers.id);
  await store.save('token', token);
  await readAgreementConfirm({ agreementType: [1, 2, 3] });
}
