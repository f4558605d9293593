/*
 * Gathers the extras of the home page, each through its own `useExtra`, and ties app events to the
 * readers that must run again. Notice and questionnaire keep no reader here, so no event asks for
 * them anew.
 */
import { isUserLogin } from '@/app/session';
import { useEvent } from '@/app/useEvent';
import { useExtra } from '@/components/loaded/useExtra';

import { hasUnreadMessages, isDriver, loadNotice, loadQuestionnaire, loadWeather } from './loaders';

/** What stands around the stations: weather, notice, unread mark, and who the rider is. */
export function useHomeInfo() {
  const [weather, getWeatherInfo] = useExtra(loadWeather, undefined);
  const [notice] = useExtra(loadNotice, '');
  const [hasMsgNoRead, onGetMsgNoRead] = useExtra(hasUnreadMessages, false);
  const [questionnaire] = useExtra(loadQuestionnaire, '');
  const [driver, readDriver] = useExtra(isDriver, false);
  const [isLoggedIn, readLogin] = useExtra(isUserLogin, true);

  useEvent('upDateTimeOut', () => void getWeatherInfo());
  useEvent('userUpdata', () => {
    for (const read of [onGetMsgNoRead, readDriver, readLogin]) void read();
  });
  useEvent('userLogin', () => void onGetMsgNoRead());
  useEvent('readMsgUpdata', () => void onGetMsgNoRead());

  // The questionnaire is loaded for everybody and only withheld here, so a new login state shows
  // or hides it without another load.
  return {
    weather,
    notice,
    hasMsgNoRead,
    questionnaire: isLoggedIn ? questionnaire : '',
    isDriver: driver,
  };
}
