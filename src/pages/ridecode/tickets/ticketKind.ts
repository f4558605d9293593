import type { TicketAccount } from '@/api/ticketRecords';
import { imgs } from '@/assets/imgs';

import type { PayWay } from '../shared/payWays';

/** A ticket pays for a ride as well: it looks like the other ways to do so. */
export const ticketKind = (account?: TicketAccount): PayWay => ({
  label: account?.typeName || '公交体验券',
  icon: imgs.home.ticketsIcon,
});
