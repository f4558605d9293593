/*
 * Checks, with a gateway that records its requests, that closing the screen ends the chain of
 * requests in `loadTickets`.
 */
import { ScreenLife } from '@/app/ScreenLife';

import { connectGateway } from '../../../../gateway/createGateway';

import { loadTickets } from './useCounts';

test('nothing more is asked for once the page has closed', async () => {
  const gateway = connectGateway();
  const screen = new ScreenLife();
  void loadTickets(screen);
  screen.close();
  // Leaves time for the account request to turn up, should it be sent.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(gateway.requests.map(({ path }) => path.split('/').pop())).toEqual([
    'getTimesTicketCount',
  ]);
});
