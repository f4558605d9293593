import { answerOf, dataOr, listIn } from '@/api/answers';
import { queryAgreementStatus, readAgreementConfirm } from '@/api/universal';
import { Latest } from '@/utils/latest';

import { isUserLogin } from '../session';

import { askToAgree } from './askToAgree';

const INTRO =
  '我们的“服务协议”和“隐私协议”条款已更新，包括但不限于：为了向您提供查询、分享等服务，我们需要收集您的设备信息、位置等个人信息。您可以在“设置”中查看、变更、删除详细信息并管理您的授权。';

/** The agreements that changed since the rider agreed to them; none when nobody can tell. */
async function updatedTypes(): Promise<number[]> {
  if (!(await isUserLogin())) return [];
  const agreements = listIn(await dataOr(queryAgreementStatus({ agreementType: [1, 2, 3] }), []));
  return agreements.filter(({ status }) => status === '0').map(({ type }) => Number(type));
}

const checks = new Latest();
/** Start-up waits for the rider's answer. Another question in its place would not take it on. */
let startAsks = false;

/**
 * Whether nothing is left to agree to, as far as anybody can tell. Start-up asks until that is so, a
 * return to the app once at most.
 */
export async function checkAgreementUpdates(by: 'start' | 'return' = 'return'): Promise<boolean> {
  const isCurrent = checks.begin();
  const types = await updatedTypes();
  if (by === 'start') startAsks = types.length > 0;
  // An old answer doesn't know that the rider has agreed since.
  else if (startAsks || !isCurrent()) return false;
  if (types.length === 0) return true;

  if (!(await askToAgree({ intro: INTRO, invitation: '您可以阅读更新后的', types }))) return false;
  startAsks = false;
  const isConfirmed = !!(await answerOf(readAgreementConfirm({ agreementType: types })));
  if (isConfirmed) checks.cancel();
  // Offline the check lets start-up go on, else it asks the rider again.
  return isConfirmed || (by === 'start' && checkAgreementUpdates(by));
}
