import { routerHelper } from '../navigation/routerHelper';
import { isUserLogin } from '../session';

/** Lets riders with a session through; the others log in. */
export async function LoginCheck(onOk: () => void | Promise<void>): Promise<void> {
  if (await isUserLogin()) return onOk();
  routerHelper.navigate('LoginPage');
}
