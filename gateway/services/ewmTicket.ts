import type { Service } from '../service';

import { signIns } from './signIns';
import { chooseTicket, ticketAccounts, ticketCodes } from './tickets';

export const ewmTicket: Service = {
  ...signIns,
  '/code/getTimesTicketCount': () => ({ ticketSum: 0 }),
  '/code/getTicketAccount': ticketAccounts,
  '/code/editTicketChannel': chooseTicket,
  '/code/get-times-ticket-qrcode': ticketCodes,
};
