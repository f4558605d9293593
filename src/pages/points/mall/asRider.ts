import { store } from '@/app/store';

/** The mall's calls name the rider in their body, too. */
export const asRider = async <Body extends object>(body: Body) => ({
  ...body,
  userNo: await store.get('userId'),
});
