import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';

const MATCH = 1;

/** Whether name and number belong together, by the answer's own field. The rider hears of it. */
export function tellResult<Data extends object>(
  answer: ResponseEnvelope<Data> | undefined,
  field: keyof Data,
): boolean {
  if (answer?.code !== SUCCESS) return false;
  const matches = answer.data?.[field] === MATCH;
  if (matches) toastUtil.success('认证成功');
  else
    showDialog({
      title: '认证失败',
      content: '实名信息不匹配，请核实后申请',
      buttons: [{ text: '知道了', primary: true }],
    });
  return matches;
}
