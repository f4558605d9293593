/*
 * Sends SMS codes, registers riders and signs them in. The ways of signing in differ in how they
 * find the rider: by phone with a password or a code, by Apple user, or as riders.owner. They all
 * end in logIn, which opens the session and returns its token with the rider's data. The riders
 * object carries the shared state, including the time of the last code for a phone.
 */
import { Refusal } from '../refusal';
import type { Rider, Riders } from '../Riders';
import type { Call, Service } from '../service';

import { userAnswer } from './userAnswer';

export const SMS_CODE = '123456';
const SMS_PAUSE_MS = 60_000;

function sendCode({ data, riders, now }: Call): void {
  const phone = String(data.loginName);
  if (!/^1\d{10}$/.test(phone)) throw new Refusal('2002', '手机号格式不正确');
  // A phone without an earlier code counts as infinitely long ago and passes. After a code at 0
  // ms, a call at 59,999 ms is refused and one at 60,000 ms goes through. Refused calls don't
  // reach the set below, so they don't prolong the pause.
  const lastCode = riders.codesSent.get(phone) ?? -Infinity;
  if (now - lastCode < SMS_PAUSE_MS) throw new Refusal('2003', '验证码发送过于频繁，请稍后再试');
  riders.codesSent.set(phone, now);
}

/**
 * Compares strictly, so the code must come as text; the same digits as a number are refused.
 */
export function checkCode(code: unknown): void {
  if (code !== SMS_CODE) throw new Refusal('2004', '验证码错误');
}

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

export function ownerOf(phone: unknown, riders: Riders): Rider {
  const rider = riders.byPhone(phone);
  if (!rider) throw new Refusal('2005', '该手机号尚未注册');
  return rider;
}

function loginByCode({ data, riders }: Call) {
  checkCode(data.code);
  return logIn(riders, ownerOf(data.loginName, riders));
}

function loginByAlipay({ data, riders }: Call) {
  if (!data.authCode) throw new Refusal('2006', '支付宝授权已失效，请重新授权');
  return logIn(riders, riders.owner);
}

function loginByApple({ data, riders }: Call) {
  const rider = riders.byApple(data.user);
  if (!rider) throw new Refusal('6006', '请先绑定手机号');
  return logIn(riders, rider);
}

function linkApple({ data, riders }: Call): void {
  checkCode(data.code);
  ownerOf(data.mobile, riders).appleUser = String(data.userid);
}

/**
 * An unknown phone gives undefined and not a Refusal, unlike ownerOf, so the caller can tell
 * whether the phone is registered.
 */
function findAccount({ data, riders }: Call) {
  const rider = riders.byPhone(data.loginName);
  return rider && { id: rider.id };
}

function register({ data, riders }: Call) {
  checkCode(data.code);
  if (riders.byPhone(data.loginName)) throw new Refusal('2007', '该手机号已注册');
  return { id: riders.register(String(data.loginName), String(data.password)).id };
}

export const authLogin: Service = {
  '/auth/getCode': sendCode,
  '/auth/checkUser': findAccount,
  '/auth/checkUserCanLogin': () => true,
  '/auth/user/addUserLoginSystem': () => true,
  '/auth/user/add': register,
  '/auth/loginByPassword': loginByPassword,
  '/auth/loginByCode': loginByCode,
  '/thirdParty/ali': loginByAlipay,
  '/moblieLogin/appMoblieLogin': ({ riders }) => logIn(riders, riders.owner),
  '/moblieLogin/appIosMoblieLogin': loginByApple,
  '/moblieLogin/getCodeByBound': sendCode,
  '/moblieLogin/appIosLoginBound': linkApple,
};
