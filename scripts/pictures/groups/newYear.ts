import { ink } from '../palette';
import { icon } from '../picture';

export const pictures = {
  refresh_icon: icon('refresh', 18, ink),
  history_icon: icon('history', 18, ink),
};
