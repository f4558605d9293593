import type { Service } from '../service';

import { authCancellation } from './authCancellation';
import { authIdentity } from './authIdentity';
import { authLogin } from './authLogin';
import { authRider } from './authRider';
import { authSkins } from './authSkins';

export const auth: Service = {
  ...authCancellation,
  ...authIdentity,
  ...authLogin,
  ...authRider,
  ...authSkins,
};
