/*
 * Shows one switch for adverts, loaded through `queryAdvertStatus`. Turning it on takes effect at
 * once, while turning it off first goes through a dialog that explains the loss. Both ways end in
 * `change`, which puts the status it gets back in the place of the loaded one.
 */
import { successOf } from '@/api/answers';
import { richTextV1GetInfo, type RichTextKey } from '@/api/universal';
import { useScreenLife } from '@/app/useScreenLife';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { useExtra } from '@/components/loaded/useExtra';
import { useLoad } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';

import { queryAdvertStatus, updateAdvertStatus } from './advertSwitch';

const DESCRIPTION: RichTextKey = { name: '广告开关描述', module: '设置', page: '个性化设置' };

/**
 * Stands in the dialog until the server's text has been loaded.
 */
const USUAL_DESCRIPTION = '一旦关闭广告,将无法再享受看广告对应的权益哦~';
/**
 * `||` makes an empty text count as a missing one.
 */
const loadDescription = async () =>
  (await successOf(richTextV1GetInfo(DESCRIPTION)))?.data?.content || undefined;

/** Whether the rider lets adverts be shown. */
export function PermissionManagementPage() {
  const screen = useScreenLife();
  const { now, overrule } = useLoad(queryAdvertStatus);
  // Counts as on until the status is there, in line with the default of `queryAdvertStatus`. A tap
  // before that leads to the question, not to a change.
  const on = now.state !== 'there' || now.value;
  const [description] = useExtra(loadDescription, USUAL_DESCRIPTION);

  const change = async (wanted: boolean) => {
    try {
      // Takes the status that was read back after the change, which need not equal `wanted`.
      overrule(await screen.withProgress('请稍后', updateAdvertStatus(wanted)));
    } catch (failure) {
      // `updateAdvertStatus` throws an empty message when the server gave none; `??` would let
      // that through, `||` puts the general text in its place.
      toastUtil.message((failure as Error).message || '操作失败，请重试');
    }
  };

  // Only the second button calls `change`, so cancelling or dismissing leaves the switch as it is.
  const confirmClosing = () =>
    void screen.ask({
      title: '是否确认关闭广告?',
      content: <WebViewHtmlView content={description} />,
      buttons: [
        { text: '取消' },
        { text: '确认关闭', primary: true, onPress: () => change(false) },
      ],
      dismissible: true,
      closeMark: true,
    });

  return (
    <ListPage title="个性化设置">
      <ListGroup>
        <ListRow
          label="广告开关"
          checked={on}
          onPress={() => (on ? confirmClosing() : change(true))}
        />
      </ListGroup>
    </ListPage>
  );
}
