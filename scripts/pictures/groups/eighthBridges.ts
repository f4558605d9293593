import { white } from '../palette';
import { icon } from '../picture';

export const pictures = {
  close_icon: icon('circle-x', 28, white),
};
