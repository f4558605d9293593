import { userInfoAuth } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { UserRecord } from '@/api/userRecord';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { alipayAuthCode } from '@/platform/alipayAuthCode';

import { loadUserInfo } from '../loadUserInfo';
import { routerHelper } from '../navigation/routerHelper';
import { isUserLogin } from '../session';
import type { ScreenLife } from '../ScreenLife';
import { store } from '../store';

type Passed = (user: UserRecord) => void | Promise<void>;
type Screen = Pick<ScreenLife, 'whileOpen' | 'ask'>;

/** The ride code lies behind this gate: on a good network nothing may stand before it. */
const QUICK_MS = 400;

/** For a tap: the rider waits for what it opens. */
const wholeApp: Screen = {
  whileOpen: (work) => withProgress('请稍后', work, QUICK_MS),
  ask: showDialog,
};

const isVerified = (user: UserRecord) => user.isTrue === '1';

/** The rider's record as the server has it now. */
async function loadUser(): Promise<UserRecord | undefined> {
  const answer = await loadUserInfo();
  if (answer && isVerified(answer.tblUsers)) await store.save('cardType', answer.cardType);
  return answer?.tblUsers;
}

async function loadUserOrTell(screen: Screen): Promise<UserRecord | undefined> {
  try {
    return await screen.whileOpen(loadUser());
  } catch {
    toastUtil.message('未查到您的用户信息');
    return undefined;
  }
}

/** Whether the rider could be verified with an Alipay account. */
async function verifyWithAlipay(): Promise<boolean> {
  const authCode = await alipayAuthCode();
  if (!authCode) return false;
  try {
    const call = userInfoAuth({ authChannel: '1', authCode });
    const { code } = await withProgress('请稍后', call);
    return code === SUCCESS;
  } catch {
    return false;
  }
}

function offerVerification(
  screen: Screen,
  onVerified: () => Promise<void>,
  onCancel?: () => void,
): void {
  screen.ask({
    title: '温馨提示',
    content: '您当前尚未进行实名认证，根据最新政策您需要实名认证后，方可正常使用该功能',
    buttons: [
      {
        text: '支付宝快速认证',
        primary: true,
        onPress: async () => {
          if (await verifyWithAlipay()) await onVerified();
        },
      },
      {
        text: '手动认证',
        onPress: () => routerHelper.navigate('RealNameAuthenticationPage'),
      },
      { text: '再想想', onPress: onCancel },
    ],
  });
}

/**
 * Lets verified riders through, with their record; the others are offered verification. `_user` is
 * the caller's copy of the record, which may be out of date: the gate asks the server. A `screen` that
 * asks as it opens, and not for a tap, can be left meanwhile, and takes the question with it.
 */
export async function RealNameCheck(
  _user: unknown,
  onOk: Passed,
  onCancel?: () => void,
  screen = wholeApp,
): Promise<void> {
  // A screen may run the gate as it opens, when a tap would be taken for a repeat.
  if (!(await isUserLogin())) return routerHelper.navigateForAPI('LoginPage');
  const user = await loadUserOrTell(screen);
  if (!user) return;
  if (isVerified(user)) return onOk(user);
  offerVerification(screen, () => RealNameCheck(user, onOk, onCancel, screen), onCancel);
}
