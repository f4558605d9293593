import { applyCancellation, backoutApplyCancellation, getApplyCancellation } from '@/api/account';
import { answerOf, dataOf, successOf } from '@/api/answers';
import { sendOnce } from '@/api/sendOnce';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';

import { leave } from '../session/leave';

const MINE_TAB = 3;

const sendApplication = sendOnce<true>();

async function apply(screen: ScreenLife, cancellationReason: string): Promise<void> {
  const call = sendApplication(
    'one at a time, whatever its reason',
    async () => {
      await dataOf(applyCancellation({ cancellationReason }));
      return true;
    },
    async () => (await dataOf(getApplyCancellation()))?.result === '1' || undefined,
  );
  if (!(await screen.withProgress('申请中', answerOf(call)))) return;
  const goOn = () => leave(() => routerHelper.navigate('MainTabPage'));
  screen.ask({
    title: '注销申请已提交',
    content: '注销审核需7个自然日，注销成功后您的账号不可再登录！',
    buttons: [{ text: '知道了', primary: true, onPress: goOn }],
  });
}

/** The button "申请注销". The phone number shows that the rider means this account. */
export async function askToCancel(
  screen: ScreenLife,
  phone: string,
  reason: string,
): Promise<void> {
  const userInfo = await store.get('userInfo');
  if (userInfo?.loginName !== phone) {
    screen.ask({
      title: '提示',
      content: '您填写的手机号与您的账号信息不符, 请检查后重试',
      buttons: [{ text: '知道了', primary: true }],
    });
    return;
  }
  screen.ask({
    title: '提示',
    content: '申请注销后，系统将在7天后将您的账号注销，在此期间您将无法使用澈港公交APP。',
    buttons: [
      { text: '取消' },
      { text: '确定', primary: true, onPress: () => apply(screen, reason) },
    ],
  });
}

/** Leaves the account as it is, being closed, and shows the app to whoever holds the phone. */
export const leaveToMainTabs = (): Promise<void> =>
  leave(() => routerHelper.reset({ name: 'MainTabPage', params: { index: MINE_TAB } }));

/** Keeps the account. The rider logs in to it anew. */
export async function withdraw(screen: ScreenLife): Promise<void> {
  if (await screen.withProgress('取消中', successOf(backoutApplyCancellation())))
    await leaveToMainTabs();
}

/** Another account may be used in the meantime. */
export const logInLater = (): Promise<void> =>
  leave(() => routerHelper.navigate('LoginPage'), ['userId', 'userInfo', 'custoToken']);
