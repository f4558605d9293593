/*
 * Joins the elderly card, pass, sign-in and special line services into one table and adds the
 * /code/ routes for tickets. ticketCount and ticketCodes also answer under other paths in ewmCard,
 * so changing them affects both services.
 */
import { elderlyService } from '../cards/elderlyService';
import { passService } from '../coupons/passService';
import { specialLineService } from '../coupons/specialLineService';
import type { Service } from '../service';

import { signIns } from './signIns';
import { chooseTicket, ticketAccounts, ticketCodes, ticketCount } from './tickets';

export const ewmTicket: Service = {
  ...elderlyService,
  ...passService,
  ...signIns,
  ...specialLineService,
  '/code/getTimesTicketCount': ticketCount,
  '/code/getTicketAccount': ticketAccounts,
  '/code/editTicketChannel': chooseTicket,
  '/code/get-times-ticket-qrcode': ticketCodes,
};
