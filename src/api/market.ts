import { myConfig, WalletPageMarketUrl } from '@/app/config';

import { service } from './endpoint';

/** The service's name stands twice in its addresses. */
export const market = service(`${myConfig.request.baseUrl6}/market`);

/** A copy of the service on a server of its own, for the points centre and the points mall. */
export const activityMarket = service(`${WalletPageMarketUrl}/market`);

/** One operation on both: the gateway's endpoint, and the points centre's. */
export const twin = <Body = void, Data = unknown>(path: string) =>
  [market<Body, Data>(path), activityMarket<Body, Data>(path)] as const;
