import { useEffect, useState } from 'react';

import { Exchanges } from './Exchanges';

/** The exchanges of one page. `feed` is what `useCampaign` gives. */
export function useExchanges(feed: { data?: unknown; reload: () => Promise<unknown> }): Exchanges {
  const [exchanges] = useState(() => new Exchanges(feed.reload));
  useEffect(() => exchanges.loaded(), [exchanges, feed.data]);
  return exchanges;
}
