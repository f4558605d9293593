/*
 * Asks for confirmation, deletes the real name on the server, and then lets the caller update what
 * it shows.
 */
import { deleteRealNameInfo } from '@/api/account';
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

/** Takes the rider's verified name away, once the rider has confirmed it. */
export function deleteRealNameHandel(onDeleted: () => Promise<void>): void {
  // Runs from the confirm button alone; cancel has no handler.
  const remove = async () => {
    const answer = await withProgress('请稍后', answerOf(deleteRealNameInfo()));
    // Covers a missing answer as well as a refusal: neither shows the success message nor calls
    // `onDeleted`.
    if (answer?.code !== SUCCESS) return;
    toastUtil.success('删除成功');
    await onDeleted();
  };
  showDialog({
    title: '提示',
    content: '您确定要删除实名信息吗？',
    buttons: [{ text: '取消' }, { text: '确定', primary: true, onPress: remove }],
  });
}
