import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { openAddress } from '@/platform/openAddress';

import { navigationLink } from './navigationLink';
import type { Destination } from './officerRoute';

async function openMapApp(destination: Destination): Promise<void> {
  if (!(await openAddress(navigationLink(destination)))) toastUtil.message('未找到高德app');
}

/** Leaves for the map app, if the officer wants to. */
export const navigateTo = (destination: Destination): void =>
  void showDialog({
    title: '导航确认',
    content: '是否要打开高德地图进行导航？',
    buttons: [
      { text: '取消' },
      { text: '确认', primary: true, onPress: () => openMapApp(destination) },
    ],
    dismissible: true,
  });
