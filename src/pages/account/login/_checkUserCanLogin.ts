/*
 * Asks whether an account may use this app and, if not, tries to add the app to it. Both requests
 * send the same system id, and neither function catches a failure, so a rejected request reaches
 * the caller.
 */
import { addUserLoginSystem, checkUserCanLogin } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';
import { AppSystemId } from '@/utils/enums';

const systemId = AppSystemId.cgbusappNew;

/**
 * A success code alone is not enough, data must be true as well.
 */
async function _addUserLoginSystem(id: Numeric): Promise<boolean> {
  const { code, data } = await addUserLoginSystem({ id, systemId });
  const done = code === SUCCESS && data === true;
  if (!done) toastUtil.message('注册失败');
  return done;
}

/** Lets an account of the operator's use this app. Tells whether it may now. */
export async function _checkUserCanLogin(loginName: string, id: Numeric): Promise<boolean> {
  // The second request is sent only when the first does not say yes, so an account already let in
  // is not added again.
  const { code, data } = await checkUserCanLogin({ loginName, systemId });
  return (code === SUCCESS && data === true) || _addUserLoginSystem(id);
}
