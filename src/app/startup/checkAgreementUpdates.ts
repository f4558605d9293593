import { SUCCESS } from '@/api/envelope';
import { queryAgreementStatus, readAgreementConfirm } from '@/api/universal';

import { isUserLogin } from '../session';

import { askToAgree } from './askToAgree';
import { initServices } from './initServices';

const INTRO =
  '我们的“服务协议”和“隐私协议”条款已更新，包括但不限于：为了向您提供查询、分享等服务，我们需要收集您的设备信息、位置等个人信息。您可以在“设置”中查看、变更、删除详细信息并管理您的授权。';

/** "1": start-up, which goes on once nothing is left to agree to. "2": a dialog at most. */
type Mode = '1' | '2';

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

async function confirm(types: number[], mode: Mode): Promise<void> {
  try {
    await readAgreementConfirm({ agreementType: types });
  } catch {
    // Offline the check lets start-up go on, else it asks the rider again.
    return mode === '1' ? checkAgreementUpdates(mode) : undefined;
  }
  if (mode === '1') initServices();
}

export async function checkAgreementUpdates(mode: Mode): Promise<void> {
  const types = await updatedTypes();
  if (types.length === 0) {
    if (mode === '1') initServices();
    return;
  }
  askToAgree({
    intro: INTRO,
    invitation: '您可以阅读更新后的',
    types,
    onAgree: () => confirm(types, mode),
  });
}
