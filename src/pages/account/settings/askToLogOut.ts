/*
 * Asks before the session is ended: only the second button calls `leave`, which is given the way
 * to the login page.
 */
import { routerHelper } from '@/app/navigation/routerHelper';
import { showDialog } from '@/components/overlay/dialog';

import { leave } from '../session/leave';

const goToLogin = () => routerHelper.navigateForAPI('LoginPage');

export function askToLogOut(): void {
  showDialog({
    title: '提示',
    content: '您确定要退出么？',
    buttons: [{ text: '再想想' }, { text: '退出', primary: true, onPress: () => leave(goToLogin) }],
  });
}
