/*
 * Records who a rider is, as a name and an identity card number in rider.identity. A first
 * verification is refused once an identity is stored, while a correction overwrites it and a
 * deletion clears it, after which verifying works again. A number of the wrong form is answered
 * with 0 and stores nothing; it is not a Refusal.
 */
import { decryptAES, decryptRsa } from '../ciphers';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

/** What an identity card can say; the register knows no other numbers. */
const isKnown = (idCard: string) => /^\d{17}[\dX]$|^\d{15}$/i.test(idCard);

function verify({ data, rider }: Call) {
  const identity = { name: String(data.realName), idCard: decryptRsa(String(data.idCardNo)) };
  if (rider.identity) throw new Refusal('2301', '您已完成实名认证');
  if (!isKnown(identity.idCard)) return { result: 0 };
  rider.identity = identity;
  return { result: 1 };
}

function correct({ data, rider }: Call) {
  // Both fields arrive under AES here, whereas verify takes a plain name and an RSA number.
  const [name, idCard] = [data.realName, data.idCardNo].map((field) => decryptAES(String(field)));
  if (!name || !idCard || !isKnown(idCard)) return { state: 0 };
  rider.identity = { name, idCard };
  return { state: 1 };
}

/** An Alipay account belongs to somebody who has shown an identity card. */
function verifyByAlipay({ data, rider }: Call): void {
  if (!data.authCode) throw new Refusal('2006', '支付宝授权已失效，请重新授权');
  rider.identity = { name: '支小宝', idCard: '110101199505055678' };
}

export const authIdentity: Service = {
  '/auth/user/getAutonymInfo': verify,
  '/auth/user/updateRealNameInfo': correct,
  '/auth/user/deleteRealNameInfo': ({ rider }) => void (rider.identity = undefined),
  '/auth/user/user-info-auth': verifyByAlipay,
};
