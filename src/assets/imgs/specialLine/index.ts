import { remote } from '../pictures';

export const specialLine = {
  homeIcon: remote('mini/specialLine/homeIcon.png'),
};
