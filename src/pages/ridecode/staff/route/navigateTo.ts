import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { openAddress } from '@/platform/openAddress';

import type { Destination } from './officerRoute';

/** What would end the name within the link, or add to the link. The map app takes the rest as it is. */
const SEPARATORS = /[\s&#%+]/g;

/** Opens the map app with the way from here. */
export const navigationLink = ({ name, lat, lng }: Destination): string =>
  'amapuri://route/plan/?sid=&slat=&slon=&sname=我的位置&did=' +
  `&dlat=${lat}&dlon=${lng}&dname=${(name ?? '').replace(SEPARATORS, encodeURIComponent)}&dev=0&t=2`;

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
