import { store } from '@/app/store';

/** What a page is told after each load; nothing where there is nothing to tell. */
export type Greeting = () => Promise<object | undefined>;

const readRider = () => Promise.all([store.get('userId'), store.get('userInfo')]);

/** To these pages `token` is the custom-bus token, and `apptoken` the session's. */
export const greetPage: Greeting = async () => {
  const [[userId, user], token, apptoken, latLng] = await Promise.all([
    readRider(),
    store.get('custoToken'),
    store.get('token'),
    store.get('location_bus'),
  ]);
  const data = { userId, token: token ?? '', phone: user?.loginName, apptoken, latLng };
  return { action: 'get_user_info', data };
};

export const greetShop: Greeting = async () => {
  const [userId, user] = await readRider();
  if (!user) return undefined;
  return { action: 'getUserInfo', data: { mobile: user.loginName, userId, type: 1 } };
};

/** The mall expects these `points`, whatever the rider holds. */
export const greetMall: Greeting = async () => {
  const [userId, user] = await readRider();
  if (!user) return undefined;
  const mobile = user.loginName;
  return { success: 'true', mobile, nickname: '', avatar: '', points: '999', userId };
};
