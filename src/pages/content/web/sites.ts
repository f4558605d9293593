import { pageActions, shopActions, type Actions } from './actions';
import { greetMall, greetPage, greetShop, type Greeting } from './greetings';
import { mallLinks, pageLinks, shopLinks, type LinkRule } from './links';

/** How a screen deals with its pages. */
export interface Site {
  greeting: Greeting;
  actions: Actions;
  links: LinkRule;
  clearsCache?: boolean;
}

export const sites = {
  page: { greeting: greetPage, actions: pageActions, links: pageLinks, clearsCache: true },
  shop: { greeting: greetShop, actions: shopActions, links: shopLinks },
  mall: { greeting: greetMall, actions: {}, links: mallLinks },
} satisfies Record<string, Site>;
