import { addUserLoginSystem, checkUser, checkUserCanLogin, signUser } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { AppSystemId } from '@/utils/enums';

import type { AccountForm } from '../fields/AccountForm';
import { hasAgreed } from '../fields/AgreementConsent';

const SHORTEST_PASSWORD = 6;
const systemId = AppSystemId.cgbusappNew;

/** What is wrong with a new password, if anything is. */
function faultOf(password: string): string | undefined {
  if (!password) return '请输入密码';
  if (password.length < SHORTEST_PASSWORD) return '请输6位数以上的密码';
  const isMixed = /[a-z]/i.test(password) && /\d/.test(password);
  return isMixed ? undefined : '密码至少包含字母和数字';
}

/** Waits for a step of the registration. One that fails tells why and gives nothing. */
const step = <T>(work: Promise<T>): Promise<T | undefined> =>
  withProgress('请稍后', work).catch(toastUtil.reason);

/** Lets an account of the operator's use this app. Tells whether it may now. */
async function letIn(loginName: string, id: Numeric): Promise<boolean> {
  const may = await checkUserCanLogin({ loginName, systemId });
  if (may.code === SUCCESS && may.data === true) return true;
  const { code, data } = await addUserLoginSystem({ id, systemId });
  const done = code === SUCCESS && data === true;
  if (!done) toastUtil.message('注册失败');
  return done;
}

/** The rider has an account of another of the operator's apps: it only has to be let into this one. */
function offerAuthorisation(phone: string, id: Numeric, onDone: () => void): void {
  const authorise = async () => {
    if (await step(letIn(phone, id))) onDone();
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
  return code === SUCCESS && !!data && letIn(phone, data.id);
}

async function createAccount(form: AccountForm, onDone: () => void): Promise<void> {
  if (!form.hasPhone()) return;
  const fault = form.idecode ? faultOf(form.password) : '请输入验证码';
  if (fault) return toastUtil.message(fault);
  if (!(await step(signUp(form)))) return;
  toastUtil.success('注册成功');
  onDone();
}

/** The button "完成注册". Whoever has an account already needs neither code nor password. */
export async function register(
  form: AccountForm,
  agreed: boolean,
  onDone: () => void,
): Promise<void> {
  if (!hasAgreed(agreed)) return;
  const { phone } = form;
  const answer = await step(checkUser({ loginName: phone }));
  if (answer?.code !== SUCCESS) return;
  if (answer.data) offerAuthorisation(phone, answer.data.id, onDone);
  else await createAccount(form, onDone);
}
