/*
 * Answers the requests about a rider's card for the elderly: opening it, its yearly inspection and
 * reading it back. The card hangs on the object that `elderlyOf` gives for the rider, and the
 * handlers change that object in place. Opening and inspection both pass through `takeFace`, which
 * compares the form with the rider's identity before anything on the card changes. What cannot be
 * done is thrown as a `Refusal` with a code and a text.
 */
import type { ElderlyCardRecord } from '../../src/api/elderlyCard';
import { decryptAES } from '../ciphers';
import { addTicket, elderlyTicket } from '../coupons/riderTickets';
import { Refusal } from '../refusal';
import { accept, type Call, type Service } from '../service';
import { userAnswer } from '../services/userAnswer';
import { keepUpload } from '../Uploads';

import { applyRecord, elderlyOf } from './elderlyCards';

function checkOpen({ rider }: Call): void {
  if (elderlyOf(rider).card) throw new Refusal('1558', '您已开通敬老乘车码');
}

/** Takes the form of an application or an inspection, and gives its photo. */
function takeFace(call: Call): string | undefined {
  const { data, rider, uploads } = call;
  const photo = keepUpload(call, 'pictureFile');
  keepUpload(call, 'videoFile');
  const name = decryptAES(String(data.name));
  const idCard = decryptAES(String(data.idCardNo));
  // A rider without an identity takes it from this form, which then passes the check below. Later
  // forms must match both the name and the number.
  rider.identity ??= { name, idCard };
  if (name !== rider.identity.name || idCard !== rider.identity.idCard) {
    throw new Refusal('1557', '姓名或身份证号与实名信息不符');
  }
  return uploads.byName(photo)?.toString('base64');
}

function apply(call: Call): void {
  checkOpen(call);
  // This can refuse, so it comes before `addTicket`: a refused form must not leave a ticket in the
  // wallet that belongs to no card.
  const picture = takeFace(call);
  const { cardNo } = addTicket(call, { ...elderlyTicket, consumeNum: 0, days: [0, 365] });
  const records = [applyRecord(1, call.now)];
  elderlyOf(call.rider).card = { cardNo, isDue: false, picture, records };
}

function inspect(call: Call): void {
  const { card } = elderlyOf(call.rider);
  if (!card || card.cardNo !== call.data.cardNo)
    throw new Refusal('1561', '未找到需要年检的敬老卡');
  card.picture = takeFace(call);
  card.isDue = false;
  // The new record goes in front because `getOldInfo` reads the validity from the first one.
  card.records.unshift(applyRecord(2, call.now));
}

function getOldInfo({ rider }: Call): ElderlyCardRecord {
  const { card, oldManYktNo } = elderlyOf(rider);
  if (!card) throw new Refusal('1552', '您还未开通敬老乘车码');
  const { cardNo, isDue, picture, records } = card;
  // There is a first record: a card is created with one, and an inspection only adds to them.
  const { startValidTime, endValidTime } = records[0]!;
  return {
    ...{ cardNo, oldManYktNo, picture, startValidTime, endValidTime },
    ...{ isOrder: true, isTakeBus: !isDue, userVo: userAnswer(rider) },
  };
}

export const elderlyService: Service = {
  '/oldman/checkOpen': checkOpen,
  '/oldman/checkAge': accept,
  '/oldman/getVideoUrl': () => ({ videoUrl: '/pages/video/howToRecord' }),
  '/oldman/openCardAndBuy': apply,
  '/oldman/yearInspection': inspect,
  '/oldman/getOldInfo': getOldInfo,
  '/oldman/getApplyList': ({ rider }) => elderlyOf(rider).card?.records ?? [],
  '/oldman/getYktCard': ({ rider }) => ({ oldManYktNo: elderlyOf(rider).oldManYktNo }),
  '/oldman/updateYktCard': ({ data, rider }) =>
    void (elderlyOf(rider).oldManYktNo = String(data.oldManYktNo)),
};
