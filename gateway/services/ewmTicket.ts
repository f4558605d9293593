import type { Service } from '../service';

export const ewmTicket: Service = {
  '/code/getTimesTicketCount': () => ({ ticketSum: 0 }),
};
