/*
 * Lets a rider link the cards of parents and children, list them, look at their rides and unlink
 * them. The linked cards are kept per rider in `cardsOf`, and `types` sets how many of each kind
 * fit. Requests about one card find it through `cardIn`, which refuses a card that this rider has
 * not linked. Names and id numbers are deciphered when a card is linked and enciphered again when
 * the cards are listed.
 */
import type { FamilyCard, FamilyCardDetail, FamilyCardType } from '../../src/api/familyCard';
import { decryptRsa, encryptRsa } from '../ciphers';
import { kept } from '../kept';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';
import type { Call, Service } from '../service';
import { checkCode } from '../services/authLogin';

import { guideHints } from './familyGuide';
import { familyRides, RIDE_COUNT } from './familyRides';

const [ELDERLY, SCHOOL] = [1, 2];
const [LINKED, BEING_UNLINKED] = [1, 2];

/** `bindNum` is how many of the type a rider may link. */
const types = [
  { homeType: 1, homeTypeName: '父亲', skipType: ELDERLY, bindNum: 1 },
  { homeType: 2, homeTypeName: '母亲', skipType: ELDERLY, bindNum: 1 },
  { homeType: 3, homeTypeName: '子女', skipType: SCHOOL, bindNum: 2 },
];

/** Its holder's name and number are in the clear. */
interface Linked extends FamilyCard {
  /**
   * `LINKED`, or `BEING_UNLINKED` once the rider has asked to unlink a school card.
   */
  status: number;
  phone?: string;
  studentNo?: string;
}

const fathersCard = (): Linked => ({
  ...{ cardNo: '3000100020260', name: '陈建国', idCardAll: '110101195203051216' },
  ...{ homeType: types[0]!, phone: '13900001952', historyTrade: RIDE_COUNT, status: LINKED },
});

/**
 * `link` and `unlink` change this array in place, so they count on getting the same array for the
 * same rider each time.
 */
const cardsOf = kept((rider: Rider) => (rider.id === 1001 ? [fathersCard()] : []));

/**
 * Here `bindNum` turns into the number still free: with a father's card linked, 1 - 1 leaves 0.
 * Cards hold the very objects of `types`, so they can be compared by identity; a copied type would
 * not be counted.
 */
const typesFor = ({ rider }: Call): FamilyCardType[] =>
  types.map((type) => ({
    ...type,
    bindNum: type.bindNum - cardsOf(rider).filter(({ homeType }) => homeType === type).length,
  }));

/**
 * An unknown `homeType` matches no entry and so counts as having no room.
 */
const hasRoom = (call: Call) =>
  typesFor(call).some(({ homeType, bindNum }) => homeType === call.data.homeType && !!bindNum);

function link(call: Call): void {
  const { data, rider } = call;
  const homeType = types.find((type) => type.homeType === data.homeType);
  const cardNo = String(data.cardNo);
  if (!homeType || !hasRoom(call)) throw new Refusal('4101', '此类型卡绑定已上限');
  // The number is compared with all of this rider's cards, whatever their type.
  if (cardsOf(rider).some((card) => card.cardNo === cardNo)) {
    throw new Refusal('4102', '该卡已被绑定');
  }
  // Only a parent's card needs the code from a text message; a school card is linked without one.
  if (homeType.skipType === ELDERLY) checkCode(data.code);
  const { phone, studentNo } = data as Pick<Linked, 'phone' | 'studentNo'>;
  // Both fields are deciphered before the push happens, so a failure there leaves the list as it
  // was.
  cardsOf(rider).push({
    ...{ cardNo, homeType, historyTrade: 0, status: LINKED },
    ...{ name: decryptRsa(String(data.name)), idCardAll: decryptRsa(String(data.idCardAll)) },
    ...{ phone, studentNo },
  });
}

function cardIn({ data, rider }: Call): Linked {
  // The card number alone is not enough: `skipType` must match too, as a number.
  const card = cardsOf(rider).find(
    ({ cardNo, homeType }) => cardNo === data.cardNo && homeType.skipType === data.skipType,
  );
  if (!card) throw new Refusal('4103', '未绑定该卡');
  return card;
}

const listed = ({ cardNo, name, idCardAll, homeType, historyTrade }: Linked): FamilyCard => ({
  ...{ cardNo, homeType, historyTrade },
  ...{ name: encryptRsa(name), idCardAll: encryptRsa(idCardAll) },
});

function detail(call: Call): FamilyCardDetail {
  const { status, studentNo, phone, homeType } = cardIn(call);
  const homeCard = { status, studentNo };
  if (homeType.skipType === SCHOOL) return { homeCard, status: 1 };
  return { homeCard, loginName: phone, checkDate: '2026-03-05 10:00:00', isTakeBus: true };
}

/** The school has to agree. */
function unlink(call: Call): void {
  const card = cardIn(call);
  const cards = cardsOf(call.rider);
  // A school card stays in the list with its new status, and goes on taking up one of the places
  // in `bindNum`. A parent's card goes at once and frees its place.
  if (card.homeType.skipType === SCHOOL) card.status = BEING_UNLINKED;
  else cards.splice(cards.indexOf(card), 1);
}

function trades(call: Call) {
  // `historyTrade` serves as a switch here: a newly linked card has 0 and gets an empty list,
  // while the first rider's sample card has `RIDE_COUNT`, which equals the length of the list.
  const list = cardIn(call).historyTrade ? familyRides(call.now) : [];
  return { list, total: list.length };
}

function sendCode({ data }: Call): void {
  if (!/^1\d{10}$/.test(String(data.phone))) throw new Refusal('2002', '手机号格式不正确');
}

export const familyService: Service = {
  '/home/v1/queryHomeCardType': typesFor,
  '/home/v1/queryHomeInstruction': () => guideHints,
  '/home/v1/homeBildRestrict': hasRoom,
  '/home/v1/homeSendMessage': sendCode,
  '/home/v1/homeCardBind': link,
  '/home/v1/queryHomeCardList': ({ rider }) => cardsOf(rider).map(listed),
  '/home/v1/queryHomeCardDataDetail': detail,
  '/home/v1/homeCardUnBind': unlink,
  '/home/v1/getTrades': trades,
};
