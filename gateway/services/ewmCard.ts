/*
 * Gathers the card service's routes into one table and adds those for ride codes, authorisation
 * and times tickets. Most handlers live in the modules spread in here; the ones written here read
 * or set fields of the rider directly. The spreads come first, so a path written below them would
 * win over the same path from a module.
 */
import { familyService } from '../cards/familyService';
import { ticketsOf } from '../coupons/riderTickets';
import { Refusal } from '../refusal';
import { HOME } from '../rideBook';
import { rideCodes } from '../rideCodes';
import { accept, type Call, type Service } from '../service';

import { cardRelays } from './cardRelays';
import { payChannels } from './payChannels';
import { refuseDebtor, rideRecords } from './rideRecords';
import { rideRefunds } from './rideRefunds';
import { ticketCodes, ticketCount } from './tickets';
import { wallet } from './wallet';

/**
 * Debt is checked before the card number and the balance. Only numbers starting with W are held
 * against the wallet: 1.99 is refused and 2 passes.
 */
function busCodes(call: Call) {
  const { data, rider } = call;
  refuseDebtor(call, HOME);
  const cardNo = String(data.cardNo);
  if (!cardNo) throw new Refusal('3114', '该支付方式暂不支持乘车码');
  if (cardNo.startsWith('W') && rider.balance < 2) throw new Refusal('3111', '余额不足2元');
  return rideCodes(cardNo);
}

/**
 * Being authorised is answered by returning nothing; the refusal's code is the "no".
 */
function checkAuthorised({ rider }: Call): void {
  if (!rider.isAuthorised) throw new Refusal('2002', '您尚未授权');
}

export const ewmCard: Service = {
  ...cardRelays,
  ...familyService,
  ...payChannels,
  ...wallet,
  ...rideRecords,
  ...rideRefunds,
  '/user/v1/userAuthApp': ({ rider }) => void (rider.isAuthorised = true),
  '/user/v1/getUserIsAuthApp': checkAuthorised,
  '/user/v1/updateDefaultCity': ({ data, rider }) =>
    void (rider.defaultCity = String(data.chooseDefaultCity)),
  '/user-account/v1/get-qrcode': busCodes,
  '/user-account/v1/get-times-ticket-qrcode': ticketCodes,
  '/buy-times-ticket-order/v1/getTimesTicketCount': ticketCount,
  '/buy-times-ticket-order/v1/getTimesTicketList': ticketsOf,
  '/buy-times-ticket-order/v1/isOpenTicketAccount': () => [
    { isOpen: 1, accountNo: 'T1', cardTypeName: '次票' },
  ],
  '/riding_evaluate/cid': accept,
  '/riding_evaluate/findOrder': () => ({ isEvaluation: 0 }),
};
