import type { DriverRecord, UserRecord } from '../../src/api/userRecord';
import { encryptAES } from '../ciphers';
import { Refusal } from '../refusal';
import type { Rider, Riders } from '../Riders';
import { accept, type Call, type Service } from '../service';

const SMS_CODE = '123456';

const userRecord = (rider: Rider): UserRecord => ({
  id: rider.id,
  loginName: rider.phone,
  truePhone: rider.phone,
  nickName: rider.nickName,
  remark: rider.remark,
  registerDate: rider.registerDate,
  isTrue: rider.identity ? '1' : '0',
  trueName: rider.identity && encryptAES(rider.identity.name),
  idCardAll: rider.identity && encryptAES(rider.identity.idCard),
  defaultCity: rider.defaultCity,
  isAuthApp: rider.isAuthorised ? 1 : 0,
});

const noDriver: DriverRecord = { ifDriver: 0 };

const userAnswer = (rider: Rider) => ({
  tblUsers: userRecord(rider),
  cardType: rider.identity ? 1 : 0,
  zdIfDriverUserVo: noDriver,
  safetyEmployVo: null,
});

const logIn = (riders: Riders, rider: Rider) => ({
  ...userAnswer(rider),
  token: riders.openSession(rider),
  loginName: rider.phone,
});

function loginByPassword({ data, riders }: Call) {
  const rider = riders.byPhone(data.loginName);
  if (!rider || rider.password !== data.userPass) throw new Refusal('2001', '账号或密码错误');
  return logIn(riders, rider);
}

function checkCode(code: unknown): void {
  if (code !== SMS_CODE) throw new Refusal('2003', '验证码错误');
}

function loginByCode({ data, riders }: Call) {
  checkCode(data.code);
  const rider = riders.byPhone(data.loginName);
  if (!rider) throw new Refusal('2004', '该手机号尚未注册');
  return logIn(riders, rider);
}

function register({ data, riders }: Call) {
  checkCode(data.code);
  return { id: riders.register(String(data.loginName), String(data.password)).id };
}

function updateUser({ data, rider }: Call): void {
  rider.nickName = String(data.nickName ?? rider.nickName);
  rider.remark = String(data.remark ?? rider.remark);
}

export const auth: Service = {
  '/auth/getCode': accept,
  '/auth/checkUser': ({ data, riders }) => {
    const rider = riders.byPhone(data.loginName);
    return rider && { id: rider.id };
  },
  '/auth/checkUserCanLogin': () => true,
  '/auth/user/addUserLoginSystem': () => true,
  '/auth/user/add': register,
  '/auth/loginByPassword': loginByPassword,
  '/auth/loginByCode': loginByCode,
  '/moblieLogin/appMoblieLogin': ({ riders }) => logIn(riders, riders.owner),
  '/auth/user/getUser': ({ rider }) => userAnswer(rider),
  '/auth/user/updateUser': updateUser,
  '/auth/user/getApplyCancellation': ({ rider }) => ({
    result: rider.cancelledAt ? '1' : '0',
    createTime: rider.cancelledAt,
  }),
  '/auth/skin/getDefaultSkin': () => ({ skinType: 1, configType: 2 }),
  '/badge/confirmed/noticeBadgeUser': () => ({ url: [] }),
};
