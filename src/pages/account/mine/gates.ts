import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { toastUtil } from '@/components/overlay/toast';

type Action = () => void | Promise<void>;

/** Lets riders with a session through; the others are told to log in. */
export async function loggedIn(go: Action): Promise<void> {
  if (await isUserLogin()) return go();
  toastUtil.message('请登录');
  routerHelper.navigate('LoginPage');
}
