import { deleteRealNameInfo, updateUser } from '@/api/account';
import { answerOf, successOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import type { UserRecord } from '@/api/userRecord';
import { loadUserInfo } from '@/app/loadUserInfo';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';

/** The button "保存". Takes the whole record: the server keeps nothing that is missing in it. */
export async function saveProfile(screen: ScreenLife, record: UserRecord): Promise<void> {
  if (!record.nickName && !record.remark) return toastUtil.message('请正确填写');
  const answer = await screen.withProgress('请稍后', answerOf(updateUser(record)));
  if (!answer) return;
  if (answer.code !== SUCCESS) return toastUtil.fail(answer.message || '失败');
  toastUtil.success('修改成功');
  void answerOf(loadUserInfo());
  screen.goBack();
}

/** Takes the rider's verified name away, once the rider has confirmed it. */
export function askToDeleteRealName(screen: ScreenLife, onDeleted: () => unknown): void {
  const remove = async () => {
    if (!(await screen.withProgress('请稍后', successOf(deleteRealNameInfo())))) return;
    toastUtil.success('删除成功');
    onDeleted();
  };
  screen.ask({
    title: '提示',
    content: '您确定要删除实名信息吗？',
    buttons: [{ text: '取消' }, { text: '确定', primary: true, onPress: remove }],
  });
}
