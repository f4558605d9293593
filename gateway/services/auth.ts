/*
 * Merges the endpoints of six modules into one service; should two of them share a path, the one
 * spread later answers.
 */
import type { Service } from '../service';

import { authCancellation } from './authCancellation';
import { authIdentity } from './authIdentity';
import { authLogin } from './authLogin';
import { authRetirement } from './authRetirement';
import { authRider } from './authRider';
import { authSkins } from './authSkins';

export const auth: Service = {
  ...authCancellation,
  ...authIdentity,
  ...authLogin,
  ...authRetirement,
  ...authRider,
  ...authSkins,
};
