import type { Call, Service } from '../service';

import { authLogin } from './authLogin';
import { authSkins } from './authSkins';
import { userAnswer } from './userAnswer';

function updateUser({ data, rider }: Call): void {
  rider.nickName = String(data.nickName ?? rider.nickName);
  rider.remark = String(data.remark ?? rider.remark);
}

export const auth: Service = {
  ...authLogin,
  ...authSkins,
  '/auth/user/getUser': ({ rider }) => userAnswer(rider),
  '/auth/user/updateUser': updateUser,
  '/auth/user/getApplyCancellation': ({ rider }) => ({
    result: rider.cancelledAt ? '1' : '0',
    createTime: rider.cancelledAt,
  }),
  '/badge/confirmed/noticeBadgeUser': () => ({ url: [] }),
};
