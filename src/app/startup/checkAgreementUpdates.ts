import { SUCCESS } from '@/api/envelope';
import { queryAgreementStatus, readAgreementConfirm } from '@/api/universal';
import { Latest } from '@/utils/latest';

import { isUserLogin } from '../session';

import { askToAgree } from './askToAgree';

const INTRO =
  '我们的“服务协议”和“隐私协议”条款已更新，包括但不限于：为了向您提供查询、分享等服务，我们需要收集您的设备信息、位置等个人信息。您可以在“设置”中查看、变更、删除详细信息并管理您的授权。';

/** The agreements that changed since the rider agreed to them; none when nobody can tell. */
async function updatedTypes(): Promise<number[]> {
  if (!(await isUserLogin())) return [];
  try {
    const { code, data } = await queryAgreementStatus({ agreementType: [1, 2, 3] });
    if (code !== SUCCESS || !Array.isArray(data)) return [];
    return data.filter(({ status }) => status === '0').map(({ type }) => Number(type));
  } catch {
    return [];
  }
}

const checks = new Latest();
/** Start-up waits for the rider's answer. Another question in its place would not take it on. */
let asksAtStart = false;

async function confirm(types: number[], goOn?: () => void): Promise<void> {
  if (goOn) asksAtStart = false;
  try {
    await readAgreementConfirm({ agreementType: types });
    checks.cancel();
  } catch {
    // Offline the check lets start-up go on, else it asks the rider again.
    return goOn && checkAgreementUpdates(goOn);
  }
  goOn?.();
}

/** Start-up hands in `goOn`, for when nothing is left to agree to. Without it: a dialog at most. */
export async function checkAgreementUpdates(goOn?: () => void): Promise<void> {
  const isNewest = checks.begin();
  if (goOn) asksAtStart = false;
  const types = await updatedTypes();
  if (types.length === 0) return goOn?.();
  if (goOn) asksAtStart = true;
  // An old answer doesn't know that the rider has agreed since.
  else if (asksAtStart || !isNewest()) return;
  askToAgree({
    intro: INTRO,
    invitation: '您可以阅读更新后的',
    types,
    onAgree: () => confirm(types, goOn),
  });
}
