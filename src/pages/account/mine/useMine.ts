/*
 * Holds the tab's state and decides when to load it. A `SessionFollower` writes into that state;
 * mounting and three events load everything, two other events just the part they concern.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { useScreenFocus } from '@/app/useScreenFocus';
import { useCloseable } from '@/utils/useCloseable';

import { loadCrew, loadInvitation, loadRating } from './loadMine';
import { nobody } from './Mine';
import { SessionFollower } from './SessionFollower';

/** Keeps up with the rider. Whoever looks at the tab without being logged in gets the login page. */
export function useMine() {
  const [mine, setMine] = useState(nobody);
  const follower = useCloseable(() => new SessionFollower(setMine));
  const inView = useScreenFocus();

  // A refresh out of view mustn't push the login page over another screen.
  const refresh = () => follower.refresh(() => inView && routerHelper.navigate('LoginPage'));

  // As an effect event it sees the current `inView` without making the effect below run at each
  // change of focus.
  const start = useEffectEvent(() => {
    void refresh();
    void follower.reload(loadCrew);
  });
  useEffect(() => {
    start();
  }, [follower]);

  useEvent('CHANGE_FONT_SIZE', () => void refresh());
  useEvent('userUpdata', () => void refresh());
  useEvent('changeUserData', () => void refresh());
  useEvent('isBindCodeListener', () => void follower.reload(loadInvitation));
  useEvent('backAndUpdate', () => void follower.reload(loadRating));

  return { mine, refresh };
}
