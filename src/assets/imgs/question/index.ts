/*
 * Gives three hosted backgrounds as address strings, fetched when shown.
 */
import { remote } from '../pictures';

export const question = {
  bg: remote('bus_act/question/bg.png'),
  ydt_bg: remote('bus_act/question/ydt_bg.png'),
  wzj_bg: remote('bus_act/question/wzj_bg.png'),
};
