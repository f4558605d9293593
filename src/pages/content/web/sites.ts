import { store } from '@/app/store';

import { pageActions, shopActions, type Actions } from './actions';
import { mallLinks, pageLinks, shopLinks, type LinkRule } from './links';

/** How a screen deals with its pages. */
export interface Site {
  /** What a page is told after each load; nothing where there is nothing to tell. */
  greeting: () => Promise<object | null>;
  actions: Actions;
  links: LinkRule;
  clearsCache?: boolean;
}

const readRider = () => Promise.all([store.get('userId'), store.get('userInfo')]);

const page: Site = {
  /** To these pages `token` is the custom-bus token, and `apptoken` the session's. */
  async greeting() {
    const [[userId, user], token, apptoken, latLng] = await Promise.all([
      readRider(),
      store.get('custoToken'),
      store.get('token'),
      store.get('location_bus'),
    ]);
    const data = { userId, token: token ?? '', phone: user?.loginName, apptoken, latLng };
    return { action: 'get_user_info', data };
  },
  actions: pageActions,
  links: pageLinks,
  clearsCache: true,
};

const shop: Site = {
  async greeting() {
    const [userId, user] = await readRider();
    return user && { action: 'getUserInfo', data: { mobile: user.loginName, userId, type: 1 } };
  },
  actions: shopActions,
  links: shopLinks,
};

const mall: Site = {
  /** It expects these `points`, whatever the rider holds. */
  async greeting() {
    const [userId, user] = await readRider();
    const rest = { nickname: '', avatar: '', points: '999', userId };
    return user && { success: 'true', mobile: user.loginName, ...rest };
  },
  actions: {},
  links: mallLinks,
};

export const sites = { page, shop, mall };
