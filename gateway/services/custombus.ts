import type { Service } from '../service';

export const custombus: Service = {
  '/auth/authCheckInternalUse': ({ rider }) => ({ token: `c-${rider.id}` }),
  '/order/countMyOrder': () => ({ num: 0 }),
};
