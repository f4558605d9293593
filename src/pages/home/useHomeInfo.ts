import { useEffect } from 'react';

import type { Weather } from '@/api/mapService';
import { isUserLogin } from '@/app/session';
import { useEvent } from '@/app/useEvent';
import { useLoaded } from '@/utils/useLoaded';

import { hasUnreadMessages, isDriver, loadNotice, loadQuestionnaire, loadWeather } from './loaders';

/** What stands around the stations: weather, notice, unread mark, and who the rider is. */
export function useHomeInfo() {
  const [weather, getWeatherInfo] = useLoaded<Weather | undefined>(loadWeather, undefined);
  const [notice, onGetMsg] = useLoaded(loadNotice, '');
  const [hasMsgNoRead, onGetMsgNoRead] = useLoaded(hasUnreadMessages, false);
  const [questionnaire, getYgWjData] = useLoaded(loadQuestionnaire, '');
  const [driver, readDriver] = useLoaded(isDriver, false);
  const [isLoggedIn, readLogin] = useLoaded(isUserLogin, true);

  useEvent('userUpdata', onGetMsgNoRead);
  useEvent('userUpdata', readDriver);
  useEvent('userUpdata', readLogin);
  useEvent('userLogin', onGetMsgNoRead);
  useEvent('readMsgUpdata', onGetMsgNoRead);

  // The weather comes with the rider's position.
  useEffect(() => {
    for (const load of [onGetMsgNoRead, readDriver, onGetMsg, getYgWjData]) load();
  }, [onGetMsgNoRead, readDriver, onGetMsg, getYgWjData]);

  return {
    weather,
    getWeatherInfo,
    notice,
    hasMsgNoRead,
    questionnaire: isLoggedIn ? questionnaire : '',
    isDriver: driver,
  };
}
