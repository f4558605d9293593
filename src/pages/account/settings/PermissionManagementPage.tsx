import { useEffect, useRef, useState } from 'react';

import { dataOr } from '@/api/endpoint';
import { richTextV1GetInfo, type RichTextKey } from '@/api/universal';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { useLatest } from '@/utils/latest';

import { queryAdvertStatus, updateAdvertStatus } from './advertSwitch';

const DESCRIPTION: RichTextKey = { name: '广告开关描述', module: '设置', page: '个性化设置' };

/** Whether the rider lets adverts be shown. */
export function PermissionManagementPage() {
  const [on, setOn] = useState(true);
  const latest = useLatest();
  const description = useRef('一旦关闭广告,将无法再享受看广告对应的权益哦~');

  useEffect(() => {
    const counts = latest.begin();
    void dataOr(richTextV1GetInfo(DESCRIPTION), null).then((text) => {
      if (text?.content) description.current = text.content;
    });
    void queryAdvertStatus().then((status) => counts() && setOn(status));
  }, [latest]);

  const change = async (wanted: boolean) => {
    try {
      const status = await withProgress('请稍后', updateAdvertStatus(wanted));
      latest.cancel();
      setOn(status);
    } catch (failure) {
      toastUtil.message((failure as Error).message || '操作失败，请重试');
    }
  };

  const confirmClosing = () =>
    void showDialog({
      title: '是否确认关闭广告?',
      content: <WebViewHtmlView content={description.current} />,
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
