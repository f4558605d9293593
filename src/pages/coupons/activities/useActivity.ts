import { useCallback, useEffect } from 'react';

import type { ActivityCouponCard } from '@/api/coupons';
import type { Numeric } from '@/api/numeric';
import { useScreenDialog } from '@/components/overlay/useScreenDialog';
import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { Activity, type ActivityView, type Grab } from './Activity';
import type { ReadNumbers } from './advertRules';

/** A page loads its advert by its id, or is handed what the page before it has loaded. */
interface Source {
  advId?: Numeric;
  known?: ActivityView;
}

/** What a page of an activity shows, and its grab. After one it reloads what it loads itself. */
export function useActivity(readNumbers: ReadNumbers, { advId, known }: Source) {
  const activity = useCloseable(() => new Activity(readNumbers, known));
  const view = useObserved(activity.view);
  const show = useScreenDialog();
  const load = useCallback(() => void activity.load(advId), [activity, advId]);
  useEffect(load, [load]);

  const grab = async (card: ActivityCouponCard, send: Grab) => {
    if (!(await activity.grab(card, send))) return;
    show({
      title: '领取成功',
      content: '去【我的】-【优惠券】使用',
      buttons: [
        { text: '关闭', primary: true, onPress: known ? () => activity.loadCards() : load },
      ],
    });
  };

  return { ...view, load, grab };
}
