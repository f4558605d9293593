/*
 * Takes reports of user behaviour and answers them without data.
 */
import { accept, type Service } from '../service';

export const aba: Service = {
  '/aba/v2/addUserBehavior': accept,
};
