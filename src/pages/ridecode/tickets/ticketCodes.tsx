import { answerOf, dataOf, wasRefused } from '@/api/answers';
import { gettimesticketqrcode } from '@/api/card';
import { RequestFailure } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import type { RideCode } from '@/api/rideCode';
import type { TicketAccount } from '@/api/ticketRecords';
import { editTicketChannel, getTicketAccount, getTimesTicketQrcode } from '@/api/tickets';
import { store } from '@/app/store';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';
import { Latest } from '@/utils/latest';

import { reportVisit } from '../shared/reportVisit';

import { TicketList } from './TicketList';

export interface TicketView {
  accounts: TicketAccount[];
  /** The one whose codes are on view. */
  account?: TicketAccount;
  code?: RideCode;
  /** What came of the last request: no code, or no ticket to make one for. */
  trouble?: 'failed' | 'noTicket';
  /** The card is due for its yearly inspection, in the words of the server. */
  inspection?: string;
}

export const nothingYet: TicketView = { accounts: [] };

interface Wishes {
  /** The account that the page was opened for. */
  cardNo?: string;
  /** The rider has chosen another one. */
  onChoose: () => void;
}

const PERIOD_MS = 10_000;

/** Refusals of the ticket services. */
const NO_TICKET = ['3101', '3202'];
const INSPECTION_DUE = '3210';

/** Tickets for a number of rides are kept by the card service, all others by the ticket service. */
const endpointOf = ({ cardType, cardSubtype }: TicketAccount) =>
  sameCode(cardType, 38) && sameCode(cardSubtype, 1) ? gettimesticketqrcode : getTimesTicketQrcode;

const makeDefault = (cardNo: string) =>
  dataOf(editTicketChannel({ cardNo, sort: 0, terminalId: 1 })).then(() => true);

/** Keeps a code of the rider's default ticket on view. */
export function ticketCodes(
  screen: CodeScreen,
  draw: (change: Partial<TicketView>) => void,
  { cardNo, onChoose }: Wishes,
) {
  const loads = new Latest();
  let wanted = cardNo;
  let accounts: TicketAccount[] = [];
  let account: TicketAccount | undefined;
  /** Asked again by itself, the server would only say the same again, aloud. */
  let isRefused = false;

  const codes = codeFeed<RideCode>({
    async load() {
      if (!account?.accountNo) throw new RequestFailure('', NO_TICKET[0]);
      return (await dataOf(endpointOf(account)({ cardNo: account.accountNo }))) ?? [];
    },
    show: (code) => draw({ code }),
    loaded() {
      calm();
      reportVisit();
    },
    failed: (failure) =>
      explain(failure instanceof RequestFailure ? failure : new RequestFailure('')),
  });

  function calm(): void {
    isRefused = false;
    draw({ trouble: undefined, inspection: undefined });
  }

  function explain({ code, message }: RequestFailure): void {
    const hasNoTicket = NO_TICKET.includes(code);
    const isDue = code === INSPECTION_DUE;
    isRefused = hasNoTicket || isDue;
    draw({ trouble: hasNoTicket ? 'noTicket' : 'failed' });
    if (!isDue) return;
    draw({ inspection: message });
    // The inspection's screen looks for it there.
    void store.save('oldmanCardNo', account?.accountNo ?? '');
  }

  function take(next: TicketAccount): void {
    if (next.accountNo !== account?.accountNo) {
      codes.forget();
      calm();
    }
    account = next;
    draw({ account });
  }

  async function loadAccounts(): Promise<void> {
    const isCurrent = loads.begin();
    const call = dataOf(getTicketAccount({ terminal: 1 }));
    const answer = await screen.withProgress('请稍后', answerOf(call));
    if (!isCurrent()) return;
    if (answer === undefined) return draw({ trouble: 'failed' });
    const listed = answer?.listAccount ?? [];
    const inUse = listed.find(({ sort }) => sameCode(sort, 0));
    if (!inUse) return draw({ trouble: 'noTicket' });
    accounts = listed;
    draw({ accounts });
    take(inUse);
    codes.load();
    codes.every(PERIOD_MS, () => isRefused || codes.step());
  }

  /** A wish that the server refuses is dropped: the next try shows what the rider has. */
  function dropRefused(failure: unknown): void {
    if (wasRefused(failure)) wanted = undefined;
  }

  async function begin(): Promise<void> {
    const isCurrent = loads.begin();
    calm();
    const isReady = !wanted || (await makeDefault(wanted).catch(dropRefused));
    if (!isCurrent()) return;
    if (isReady) await loadAccounts();
    else draw({ trouble: 'failed' });
  }

  const open = () => void begin();

  /** The rider's accounts may not have come yet. */
  const refresh = () => (account ? codes.step() : open());

  async function choose(next: TicketAccount): Promise<void> {
    onChoose();
    take(next);
    const isDone = await screen.withProgress('请稍后', answerOf(makeDefault(next.accountNo ?? '')));
    if (!loads.isOpen()) return;
    if (!isDone) return draw({ trouble: 'failed' });
    screen.dismiss();
    await loadAccounts();
  }

  const offerAccounts = () =>
    screen.ask({
      title: '票夹类型',
      content: <TicketList accounts={accounts} onChoose={choose} />,
      buttons: [],
      dismissible: true,
      closeMark: true,
    });

  function close(): void {
    loads.close();
    codes.close();
  }

  return { open, close, refresh, offerAccounts, choose };
}
