import type { TicketAccount } from '../../src/api/ticketRecords';
import type { Rider } from '../Riders';
import { rideCodes } from '../rideCodes';
import type { Call } from '../service';

const accounts: Omit<TicketAccount, 'sort'>[] = [
  { accountNo: 'T1', cardType: 38, cardSubtype: 1, typeName: '次票' },
  { accountNo: 'T2', cardType: 40, cardSubtype: 1, typeName: '敬老票' },
];

export const ticketAccounts = ({ rider }: { rider: Rider }) => ({
  listAccount: accounts.map((account) => ({
    ...account,
    sort: account.accountNo === rider.defaultTicket ? 0 : 1,
  })),
});

export const chooseTicket = ({ data, rider }: Call): void =>
  void (rider.defaultTicket = String(data.cardNo));

const validity = { startTime: '2025-01-01 00:00:00', endTime: '2025-12-31 23:59:59' };

export const ticketCodes = ({ data }: Call) =>
  rideCodes(data.cardNo).map((code) => ({ ...code, ...validity }));
