import { useEffect, useEffectEvent, useState } from 'react';

import { answerOf } from '@/api/endpoint';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { useScreenFocus } from '@/app/useScreenFocus';
import { useLatest } from '@/utils/latest';

import { loadCrew, loadInvitation, loadMine, loadRating, type Take } from './loadMine';
import { nobody, type Mine } from './Mine';

/** Keeps up with the rider. Whoever looks at the tab without being logged in gets the login page. */
export function useMine() {
  const [mine, setMine] = useState(nobody);
  const inView = useScreenFocus();
  const latest = useLatest();

  /** Forgets everything when the session is another one, or none, by now. */
  const findSession = async () => {
    const session = (await store.get('token')) || null;
    setMine((old) => (old.session === session ? old : { ...nobody, session }));
    return session;
  };

  const load = async (session: string, part: (take: Take) => Promise<void>, counts = () => true) => {
    const take = (news: Partial<Mine>) =>
      setMine((old) => (old.session === session && counts() ? { ...old, ...news } : old));
    await answerOf(part(take));
  };

  const refresh = async () => {
    const counts = latest.begin();
    const session = await findSession();
    if (session) await load(session, loadMine, counts);
    else if (inView && counts()) routerHelper.navigate('LoginPage');
  };

  const reload = async (part: (take: Take) => Promise<void>) => {
    const session = await findSession();
    if (session) await load(session, part);
  };

  const start = useEffectEvent(() => {
    void refresh();
    void reload(loadCrew);
  });
  useEffect(() => start(), []);

  useEvent('CHANGE_FONT_SIZE', () => void refresh());
  useEvent('userUpdata', () => void refresh());
  useEvent('changeUserData', () => void refresh());
  useEvent('isBindCodeListener', () => void reload(loadInvitation));
  useEvent('backAndUpdate', () => void reload(loadRating));

  return { mine, refresh };
}
