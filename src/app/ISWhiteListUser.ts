import { store } from './store';

/** Whether the rider's account is one that testers put on this phone's list. */
export async function ISWhiteListUser(): Promise<boolean> {
  const whiteList = (await store.get('whiteList')) ?? [];
  const user = await store.get('userInfo');
  return !!user && whiteList.includes(user.loginName);
}
