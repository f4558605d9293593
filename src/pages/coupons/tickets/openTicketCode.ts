import { LoginCheck } from '@/app/gates/LoginCheck';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';

const TICKET_WALLET = 3;

/** Shows a verified rider the code of one ticket; without its number, that of the default one. */
export const openTicketCode = (cardNo: string | null | undefined, closing: AbortSignal) =>
  LoginCheck(() =>
    RealNameCheck(undefined, () => {
      if (closing.aborted) return;
      const params = { tabActiveIndex: TICKET_WALLET, cardNo: cardNo ?? '' };
      routerHelper.navigate({ name: 'RideCodePage', params });
    }),
  );
