import { checkUser, signUser } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

import type { AccountForm } from '../fields/AccountForm';
import { hasAgreed } from '../fields/hasAgreed';

import { _checkUserCanLogin } from './_checkUserCanLogin';
import { CheckPassWord } from './CheckPassWord';

/** Waits for a step of the registration. One that fails tells why and gives nothing. */
async function step<T>(work: Promise<T>): Promise<T | undefined> {
  try {
    return await withProgress('请稍后', work);
  } catch (failure) {
    toastUtil.reason(failure);
    return undefined;
  }
}

/** The rider has an account of another of the operator's apps: it only has to be let into this one. */
function offerAuthorisation(phone: string, id: Numeric, onDone: () => void): void {
  const authorise = async () => {
    if (await step(_checkUserCanLogin(phone, id))) onDone();
  };
  showDialog({
    title: '温馨提示',
    content: '您已注册“澈港公交集团”账户，直接授权即可登录',
    buttons: [{ text: '授权', primary: true, onPress: authorise }],
    dismissible: true,
  });
}

async function signUp({ phone, password, idecode }: AccountForm): Promise<boolean> {
  const { code, data } = await signUser({ loginName: phone, password, code: idecode });
  return code === SUCCESS && !!data && _checkUserCanLogin(phone, data.id);
}

async function registerHandler(form: AccountForm, onDone: () => void): Promise<void> {
  if (!form.hasPhone()) return;
  const problem = form.idecode ? CheckPassWord(form.password) : '请输入验证码';
  if (problem) return toastUtil.message(problem);
  if (!(await step(signUp(form)))) return;
  toastUtil.success('注册成功');
  onDone();
}

/** The button "完成注册". Whoever has an account already needs neither code nor password. */
export async function _checkUser(
  form: AccountForm,
  agreed: boolean,
  onDone: () => void,
): Promise<void> {
  if (!hasAgreed(agreed)) return;
  const { phone } = form;
  const answer = await step(checkUser({ loginName: phone }));
  if (answer?.code !== SUCCESS) return;
  if (answer.data) offerAuthorisation(phone, answer.data.id, onDone);
  else await registerHandler(form, onDone);
}
