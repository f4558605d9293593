import { applyCancellation } from '@/api/account';
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';

import { leave } from '../session/leave';

const openMain = () => routerHelper.navigate('MainTabPage');

async function _applyCancellation(cancellationReason: string): Promise<void> {
  const call = applyCancellation({ cancellationReason });
  const answer = await withProgress('申请中', answerOf(call));
  if (answer?.code !== SUCCESS) return;
  showDialog({
    title: '注销申请已提交',
    content: '注销审核需7个自然日，注销成功后您的账号不可再登录！',
    buttons: [{ text: '知道了', primary: true, onPress: () => leave(openMain) }],
  });
}

const onOkShow = (reason: string) =>
  void showDialog({
    title: '提示',
    content: '申请注销后，系统将在7天后将您的账号注销，在此期间您将无法使用澈港公交APP。',
    buttons: [
      { text: '取消' },
      { text: '确定', primary: true, onPress: () => _applyCancellation(reason) },
    ],
  });

/** The button "申请注销". The phone number shows that the rider means this account. */
export async function onOk(phone: string, reason: string): Promise<void> {
  const userInfo = await store.get('userInfo');
  if (userInfo?.loginName === phone) return onOkShow(reason);
  showDialog({
    title: '提示',
    content: '您填写的手机号与您的账号信息不符, 请检查后重试',
    buttons: [{ text: '知道了', primary: true }],
  });
}
